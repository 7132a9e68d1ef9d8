/*
 * Wires up the title screen once in InitializeOnce and refreshes its labels on each appearance in
 * OnLayerAppear. The opening animation is started by the curtain message, or by OnLayerRestore
 * when the layer is restored, and its end runs OnOpeningEnded. A click on the screen goes to
 * OnTapTitle, where the sign-in begins. The menu is opened and closed through ShowMenu alone,
 * which keeps its button in step.
 */
namespace Pellox.Title;

/// <summary>The title screen, with its labels and its menu.</summary>
public sealed partial class TitleTopLayer : ViewLayer<TitleProperties>
{
    public TitleEffector effector = null!;
    public CommonPushButton tapScreen = null!;
    public Node prompt = null!;
    public Text promptText = null!;
    public CommonPushButton serverPlate = null!;
    public Text serverNameText = null!;
    public Text serverNoteText = null!;
    public Node playerIdCard = null!;
    public Text playerId = null!;
    public Text versionHash = null!;
    public CommonPushButton copyIdButton = null!;
    public CommonPushButton menuButton = null!;
    public Node menu = null!;
    public ClickArea menuOutside = null!;
    public Tween menuTweener = null!;
    public CommonPushButton inquiryButton = null!;
    public CommonPushButton addDeviceButton = null!;
    public CommonPushButton downloadButton = null!;
    public CommonPushButton serverChangeButton = null!;

    /// <summary>The number is that of the last sign-in, and each harbour's troupe has its own.</summary>
    static bool IsFromThisHarbour => Settings.GetString(PlayerPrefsKeys.TroupeId) == PlayerEntity.PlayerId;

    protected override void InitializeOnce()
    {
        // The two subscriptions are tied to this layer, so they end with it.
        Broker.Default.Subscribe<FinishedCurtainRising>(_ => effector.PlayStart(isRestored: false)).AddTo(this);
        Broker.Default.Subscribe<BackButtonMessage>(_ => OnBack()).AddTo(this);
        effector.CompletedHandler += OnOpeningEnded;
        tapScreen.OnClickUp.AddListener(OnTapTitle);
        copyIdButton.OnClickUp.AddListener(CopyId);
        menuButton.OnClickUp.AddListener(() => ShowMenu(!menu.ActiveSelf));
        menuOutside.OnClick.AddListener(() => ShowMenu(false));
        inquiryButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonContactDialog"));
        addDeviceButton.OnClickUp.AddListener(() => ViewDirector.Push("TitleAddDevice"));
        downloadButton.OnClickUp.AddListener(BootstrapDirector.PushCacheClearConfirmDialog);
        serverChangeButton.OnClickUp.AddListener(OpenWorldList);
        serverPlate.OnClickUp.AddListener(OpenWorldList);
    }

    /// <summary>
    /// A restored layer starts the opening by itself and does not wait for the curtain message.
    /// </summary>
    protected override void OnLayerRestore() => effector.PlayStart(isRestored: true);

    protected override void OnLayerAppear()
    {
        promptText.SetLocalizationKey("title.prompt");
        var revision = LaunchInformation.IndexRevision;
        // With app version A, short name B and revision 7 the label reads AB-7. An empty revision
        // leaves AB, without the dash.
        versionHash.Value = Device.Current.AppVersion + Environment.Current.ShortName + (revision is "" ? "" : $"-{revision}");
        playerId.Value = PlayerEntity.PlayerShortId;
        // Hidden if there is no id yet, and also if the stored troupe id differs from the current
        // player's, so that no number from another harbour is shown.
        playerIdCard.SetActive(PlayerEntity.PlayerShortId.Length > 0 && IsFromThisHarbour);

        // After a change of region the current id still points into the old region, so it is not
        // looked up. A null world, whether from this or from an id that is not found, hides the
        // plate and empties both labels.
        var world = WorldSettings.IsSelectedOptionChangeRegion
            ? null
            : MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(WorldSettings.CurrentWorldId);
        serverNameText.Value = world?.Name ?? "";
        serverPlate.Node.SetActive(world is not null);
        serverNoteText.Value = world is null ? "" : LocalizationText.Format("title.harbour.note", world.Name);
    }

    // The indicator stands where the prompt does, so one fades as the other comes.
    protected override void OnUpdate() =>
        prompt.Alpha = 1 - (ComponentLocator.GetOrNull<CommonOverlayObjects>()?.indicator.animationRoot.Alpha ?? 0);

    protected override void OnFinishPauseAnimation() => ShowMenu(false);

    static void OpenWorldList() => ViewDirector.Push("TitleServerChangeDialog");

    static void OnOpeningEnded()
    {
        ComponentLocator.Get<DynamicLinkManager>().Initialize();
        // The player has no world in the new region yet, so the list opens unasked. The flag is
        // cleared there, once the worlds have been loaded.
        if (WorldSettings.IsSelectedOptionChangeRegion)
            OpenWorldList();
    }

    void ShowMenu(bool isOpen)
    {
        menu.SetActive(isOpen);
        menuButton.SetStateOn(isOpen);
        // The tween plays on opening only; closing hides the menu at once.
        if (isOpen)
            menuTweener.PlayAnimation();
    }

    void CopyId()
    {
        Device.Current.Clipboard = PlayerEntity.PlayerShortId;
        this.ShowLocalizedToast("TitleTopLayer-IdCopy-Toast");
    }

    void OnBack()
    {
        // The back button comes as a broadcast, which can arrive while this layer is hidden or the
        // opening still plays. Both are ignored.
        if (!Node.ActiveInHierarchy || !effector.IsCompleted)
            return;
        if (menu.ActiveSelf)
            ShowMenu(false);
        else
            OpenApplicationQuitConfirmDialog();
    }

    /// <summary>
    /// It has no ViewName because the button's own action does the work, and its answer matches no
    /// case in OnLayerResumeFrom.
    /// </summary>
    static void OpenApplicationQuitConfirmDialog() => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get("BackKeyDialog-TitleTop-Title"),
        Message = LocalizationText.Get("BackKeyDialog-TitleTop-Message"),
        Icon = "lampout",
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
        PrimaryButtonAction = BootstrapDirector.QuitApp,
        IsLockOpened = true,
    });
}
