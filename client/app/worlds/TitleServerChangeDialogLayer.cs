/*
 * Loads the worlds and lets a click choose the current one or, in the select mode, the main one.
 * OnPlayerWorldListResponse fills the arrays, has SettleInRegion find a current world if one is
 * needed, and only then opens the dialog and sets up the scrolls, whose cells read the arrays by
 * index. Clicks from both scrolls meet in OnClickServerList. popProperties records whether the
 * world has changed and goes back on closing, so that the title can drop its earlier sign-in.
 */
using Korvane.Tutorial;

namespace Pellox.Title;

/// <summary>The player's own worlds beside all of the region: to go to another one, or to make another the main one.</summary>
public sealed class TitleServerChangeDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll playerWorldScroll = null!;
    public InfiniteGridScroll allWorldScroll = null!;
    public Node goPlayerWorldEmpty = null!;
    public CommonPushButton selectMainAccountButton = null!;
    public Text mainAccountNote = null!;
    public ClickArea mainAccountShade = null!;
    public LimitPlayWorldDisplay limitPlayWorldDisplay = null!;

    readonly PopServerChangeProperties popProperties = new();
    /// <summary>
    /// Null until the response arrives. The click handlers may use it without a test, because the
    /// rows are set up only after that.
    /// </summary>
    PlayerUnsignedWorldListResponse? list;
    ServerListModel[] played = [];
    ServerListModel[] all = [];
    bool isMainAccountSelectMode;

    protected override void InitializeOnce()
    {
        // The fields are read when a cell is filled, so a change of mode shows only after a
        // refresh. In the select mode no row is marked as current.
        playerWorldScroll.Fill<ServerListCell>(cell =>
            cell.Setup(played[cell.Index], played[cell.Index].IsSelected && !isMainAccountSelectMode, OnClickServerList));
        // Marked here only if the player has no troupe there, since otherwise the row among the
        // player's own worlds carries the mark.
        allWorldScroll.Fill<ServerListCell>(cell =>
            cell.Setup(all[cell.Index], all[cell.Index] is { IsSelected: true, IsCreatedAccount: false }, OnClickServerList));
        selectMainAccountButton.OnClickUp.AddListener(() => SetMainAccountSelectMode(!isMainAccountSelectMode));
        mainAccountShade.OnClick.AddListener(() => SetMainAccountSelectMode(false));
        // The ticked harbour is the current one already.
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => dialog.Close()).AddTo(this);
        dialog.OnClosed.AddListener(() => CloseView(popProperties));
    }

    protected override void OnLayerAppearOnce() =>
        this.SendFirst(new PlayerUnsignedWorldListRequest(), OnPlayerWorldListResponse);

    void OnPlayerWorldListResponse(PlayerUnsignedWorldListResponse response)
    {
        (list, played, all) = (response, ServerListModel.Played(response), ServerListModel.All(response));
        // Must come before the lines below, since it may empty the played array and change which
        // world is the current one.
        SettleInRegion();
        limitPlayWorldDisplay.Setup(response.world_limitation);
        selectMainAccountButton.IsInteractable = played.Length > 0;
        goPlayerWorldEmpty.SetActive(played.Length == 0);
        var region = Locale.Current.Region.ToRegionAndLanguageText();
        dialog.Open(new Parameters(subTitle: LocalizationText.Format("TitleServerChangeDialogLayer-SubTitle", region)));
        playerWorldScroll.Setup(played.Length);
        allWorldScroll.Setup(all.Length);
    }

    // After a change of region the current world lies in the old one.
    void SettleInRegion()
    {
        var hasChangedRegion = WorldSettings.IsSelectedOptionChangeRegion;
        // Taken once and cleared, so that the title names a world again and does not reopen the
        // list by itself.
        WorldSettings.IsSelectedOptionChangeRegion = false;
        // A new region counts as a change even if no world is found below.
        popProperties.IsChange = hasChangedRegion;
        if (!hasChangedRegion && all.Any(model => model.IsSelected))
            return;
        // The played array runs from the latest sign-in back, so this is the world of the region
        // that was played last.
        var home = played.FirstOrDefault(model => model.World.IsInCurrentRegion);
        if (hasChangedRegion && home is null)
            played = [];
        // Both searches in the region run from the quietest world up. With 30, 10 and 20 players
        // and none recommended, the one with 10 is taken. If the region has no worlds, the choice
        // stays as it was.
        var best = home ?? all.FirstOrDefault(model => model.IsRecommend) ?? all.FirstOrDefault();
        if (best is not null)
            Choose(best);
    }

    void Choose(ServerListModel model)
    {
        WorldSettings.Choose(model.World);
        popProperties.IsChange = true;
    }

    void OnClickServerList(ServerListModel model)
    {
        // The first match wins, so the refusals must stand before the branches that choose. In the
        // select mode a click never changes the current world, and a full world is refused only to
        // a player without a troupe there.
        if (isMainAccountSelectMode)
            OnClickMainAccountSelect(model.WorldId);
        else if (model.IsLimitPlayWorld)
            WorldUtility.TellOfLimit("LimitPlayWorldDialog-Message", list!.world_limitation.TimeLeft());
        else if (model is { IsCreatedAccount: false, World.is_full: true })
            this.ShowLocalizedToast("harbours.full.toast");
        else if (model.World.IsInCurrentRegion)
        {
            Choose(model);
            dialog.Close();
        }
        else
        {
            // The choice waits in the callback, so a player who says no keeps the current world
            // and the dialog stays open.
            model.World.World!.ApplicationRegion.SelectRegionDialog(() =>
            {
                Choose(model);
                BootstrapDirector.ResetApplication();
            });
        }
    }

    void SetMainAccountSelectMode(bool isOn)
    {
        isMainAccountSelectMode = isOn;
        mainAccountShade.Node.SetActive(isOn);
        selectMainAccountButton.Node.SetState("cancels", isOn);
        selectMainAccountButton.Text!.SetLocalizationKey(isOn ? "dialog_button_cancel" : "harbours.main.change");
        mainAccountNote.SetLocalizationKey(isOn ? "harbours.main.choose" : "harbours.main.note");
        // Gives the overlay this button's click as its action, and that click switches the mode
        // off again.
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, isOn, CanvasPanel, selectMainAccountButton.Click));
        // The marks depend on the mode, so the cells must be filled again.
        playerWorldScroll.Refresh(isAllCell: true);
    }

    void OnClickMainAccountSelect(int worldId)
    {
        // Picking the present main world just ends the mode. If the next change is allowed in two
        // hours, the player is told of those two hours and nothing is sent. A world whose tutorial
        // is unfinished is turned down as well, before the question is asked.
        var updatableAt = list!.main_world.UpdatableAt;
        if (worldId == list.main_world.main_world_id)
            SetMainAccountSelectMode(false);
        else if (updatableAt > ServerDateTime.Now)
            WorldUtility.TellOfLimit("LimitChangeMainAccountDialog-Message", updatableAt - ServerDateTime.Now);
        else if (!TutorialManager.Current.IsTutorialEnd(worldId))
            this.ShowLocalizedToast("DuringTutorial");
        else
        {
            ViewDirector.Push("CommonDialog", new CommonDialogProperties
            {
                Title = LocalizationText.Get("dialog_title_confirm"),
                Message = LocalizationText.Get("ChangeMainAccountConfirmDialog-Message"),
                Icon = "boat",
                BackButton = LocalizationText.Get("dialog_button_cancel"),
                PrimaryButton = LocalizationText.Get("dialog_button_ok"),
                PrimaryButtonAction = () =>
                    this.Send(new PlayerUnsignedMainWorldUpdateRequest { main_world_id = worldId }, OnMainWorldUpdated),
            });
        }
    }

    void OnMainWorldUpdated(PlayerUnsignedMainWorldUpdateResponse response)
    {
        // Stored in the loaded list, so that the next pick is tested against the new main world
        // and its new waiting time without another request.
        list!.main_world = response.main_world;
        SetMainAccountSelectMode(false);
        this.ShowLocalizedToast("UpdatedMainAccount-Message");
    }
}
