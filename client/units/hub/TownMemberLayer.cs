/*
 * Shows one performer of the deck at a time and steers the list, swipes and buttons around them.
 * The shared state is models and Properties.CurrentModel: RefreshModels rebuilds both from the
 * deck, and Refresh draws from them, so Setup must run before anything reads Current.
 * InitializeOnce wires the input, OnLayerAppear sets the hub up again, and picks and steps change
 * the performer through Show. Whether the list is open is kept in Properties, where FollowList
 * writes it.
 */
namespace Korvane.Town.Member.Top;

/// <summary>The hub of the troupe: one performer at a time, and the ways to all that can be done for them.</summary>
public sealed partial class TownMemberLayer : ViewLayer<TownMemberProperties>
{
    static readonly WalletItem[] Currencies = [new(ItemType.oshi), new(ItemType.hime), new(ItemType.export_hime), new(ItemType.money)];

    public WalletContents purse = null!;
    public MemberTopUnitList unitList = null!;
    public MemberTopAvatarView avatarView = null!;
    public MemberTopStatusInformation statusInformation = null!;
    public MemberTopEarnCard earnCard = null!;
    public Node teamRootObject = null!;
    public Text teamText = null!;
    public CommonGenesisIconLabel genesisIcon = null!;
    public Text wordsText = null!;
    public SwipeGesture swipeGesture = null!;
    public CommonPushButton previousButton = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton touchCloseButton = null!;

    /// <summary>Forward, the performer makes room for the list.</summary>
    public Tween stageShift = null!;

    /// <summary>
    /// The first part of a localization key; Refresh puts the name of the team type behind it.
    /// </summary>
    public string teamTypeLocalization = "";

    /// <summary>
    /// Replaced as a whole by RefreshModels. The current model must be one of these entries,
    /// because Step finds its place with IndexOf.
    /// </summary>
    MemberTopAvatarIconModel[] models = [];

    /// <summary>
    /// CurrentModel is null when the deck yields nobody; Setup tests for that before it goes on to
    /// Refresh.
    /// </summary>
    MemberTopAvatarIconModel Current => Properties.CurrentModel!;
    UnitPlayerSubUnit CurrentUnit => Current.SubPlayerUnit;

    protected override void InitializeOnce()
    {
        this.WhileShown<UpdatedUnitMessage>(Broker.Default, _ =>
        {
            // Updates passed over here are not queued. The next Setup reads the deck afresh and so
            // takes them in.
            if (!upgrading.Any)
                Setup();
        });
        // The Who's Who listens to the same message on the same broker. Being on top is required
        // so that a click there does not change the performer here.
        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => Pick(message.PlayerSubUnitId));
        this.WhileOnTop<ClickSkillIconMessage>(TownBroker.Current, message => OpenSkills(message.Type));
        this.WhileOnTop<ClickLockSkillIconMessage>(TownBroker.Current, message => OpenSkills(message.Type));
        this.WhileOnTop<EquipmentSelectedMessage>(Broker.Default, OpenSlot);
        this.WhileOnTop<MemberTopAutoSetEquipmentsMessage>(TownBroker.Current, message => RequestOverwrite(message.IsAutoSet));
        Broker.Default.Subscribe<EarnEnergyFullMessage>(_ => this.ShowLocalizedToast("EarnEnergyFull")).AddTo(this);
        // Bound to the life of the layer and not to its being on top, so that the remembered state
        // follows the list even while another view covers the hub.
        TownBroker.Current.Subscribe<ActiveUnitListMessage>(message => FollowList(message.IsActive)).AddTo(this);
        swipeGesture.OnSwipeLeft.AddListener(() => Step(1));
        swipeGesture.OnSwipeRight.AddListener(() => Step(-1));
        nextButton.OnClickUp.AddListener(() => Step(1));
        previousButton.OnClickUp.AddListener(() => Step(-1));
        touchCloseButton.OnClickUp.AddListener(GoBack);
        BindActions();
    }

    // The list may have been closed before this layer was unloaded.
    protected override void OnLayerAppearOnce()
    {
        // With the list closed, the performer starts in the unshifted place at once instead of
        // sliding there.
        if (!Properties.IsOpenUnitList)
            stageShift.Rewind();
    }

    protected override void OnLayerAppear()
    {
        purse.UpdateWallets(isActive: true, Currencies);
        Setup();
        // Setup opens only the list itself. This brings the stage and the state "alone" in line
        // with the same flag, even when the deck has nobody to show.
        FollowList(Properties.IsOpenUnitList);
    }

    protected override void OnLayerDisappear() => VoiceExtensions.Stop(-1, 0.5f);

    void Setup()
    {
        // Must come first, as it swaps CurrentModel for the matching entry of the new array, or
        // for null if that array is empty.
        RefreshModels();
        if (Properties.CurrentModel is null)
            return;
        Refresh();
        if (Properties.IsOpenUnitList)
            unitList.Open(models, Current.PlayerSubUnitId);
    }

    /// <summary>The cast in its order, then the others by Presence. If the chosen one has left, the first takes their place.</summary>
    void RefreshModels()
    {
        var deck = EntityRepository.Get<DeckEntity>().ProduceDeck;
        var waiting = deck?.GetTeam(TeamType.Waiting)?.TeamUnits.OrderByDescending(unit => unit.TotalBattlePoint);
        // No deck gives an empty array. With A and B in the cast, and C at 900 and D at 1200
        // waiting, the order is A, B, D, C.
        models = [.. (deck?.SubUnits.Concat(waiting!) ?? []).Select(unit => new MemberTopAvatarIconModel(unit))];
        // The match goes by id because the models have just been made anew. With nobody chosen yet
        // the id is null, which matches no model, so the first is taken.
        Properties.CurrentModel = Find(Properties.CurrentModel?.PlayerSubUnitId) ?? models.FirstOrDefault();
    }

    MemberTopAvatarIconModel? Find(int? playerSubUnitId) => Array.Find(models, model => model.PlayerSubUnitId == playerSubUnitId);

    void Refresh()
    {
        var unit = CurrentUnit;
        avatarView.Setup(unit.Unit);
        statusInformation.Setup(Current);
        earnCard.Setup(unit);
        teamRootObject.SetActive(Current.TeamType != TeamType.Waiting);
        teamRootObject.SetState("support", Current.TeamType == TeamType.Support);
        // TeamPosition counts from zero, so position 0 is shown as 1.
        if (teamRootObject.ActiveSelf)
            teamText.Value = LocalizationText.Format($"{teamTypeLocalization}{Current.TeamType}", Current.TeamPosition + 1);

        genesisIcon.Node.SetActive(unit.SubUnitAvatar is { HasEarnBonus: true });
        genesisIcon.Node.SetState(States.Grey, !unit.IsAwakened);
        if (genesisIcon.Node.ActiveSelf)
            genesisIcon.Setup(unit.character.avatar_id);

        wordsText.Set(MemberWords.Of(unit));
        RefreshActions();
    }

    void FollowList(bool isOpen)
    {
        Properties.IsOpenUnitList = isOpen;
        Node.SetState("alone", !isOpen);
        stageShift.PlayToward(end: isOpen);
    }

    /// <summary>
    /// The list closes even when the click is on the performer already shown; only the redraw is
    /// spared then.
    /// </summary>
    void Pick(int playerSubUnitId)
    {
        unitList.Close();
        if (Find(playerSubUnitId) is { } model && model != Current)
            Show(model);
    }

    /// <summary>
    /// Adding the length keeps the remainder from going negative, so the steps run in a ring. Of
    /// five models, a step back from index 0 gives (0 - 1 + 5) % 5 = 4, and a step on from 4 gives
    /// 10 % 5 = 0.
    /// </summary>
    void Step(int step) => Show(models[(Array.IndexOf(models, Current) + step + models.Length) % models.Length]);

    void Show(MemberTopAvatarIconModel model)
    {
        // Set before Refresh, which reads the performer through Current.
        Properties.CurrentModel = model;
        Refresh();
        unitList.Focus(model.PlayerSubUnitId);
    }

    /// <summary>
    /// Going back takes two stages: a closed list is opened first, and only from the open list does
    /// the hub close. If it is the last view there is nothing beneath to return to, so the
    /// preparation list is asked for instead.
    /// </summary>
    void GoBack()
    {
        if (!unitList.IsOpen)
            unitList.Open(models, Current.PlayerSubUnitId);
        else if (ViewDirector.Views.Count > 1)
            CloseView();
        else
            Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: true, IsWayBack: true));
    }
}
