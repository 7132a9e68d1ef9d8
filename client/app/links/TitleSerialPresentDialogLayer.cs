/*
 * Lets the player pick the world that receives a serial code's gift. When the layer appears it
 * requests the list, and the response fills the world and reward scrolls or, without an account
 * anywhere, leads to a notice. Buttons open confirmations through Ask, whose answers come back to
 * OnLayerResumeFrom and are told apart by view name. DecisionServer then stores the claim for the
 * chosen world and closes the dialog or restarts the app; redeeming is left to
 * DynamicLinkManager.CheckSerialCode.
 */
namespace Pellox.Title;

/// <summary>
/// Handed to CloseView once the dialog has closed. The way out for a player without an account
/// passes no properties at all.
/// </summary>
public sealed class PopSerialPresentProperties : Properties
{
    /// <summary>A world of this region was chosen, and is the current one now.</summary>
    public bool IsDecision { get => Get<bool>("IsDecisionKey"); set => Set("IsDecisionKey", value); }
}

/// <summary>Shows what a serial code gives, and asks which of the player's troupes is to have it.</summary>
public sealed class TitleSerialPresentDialogLayer : ViewLayer
{
    const string WorldSelectConfirmViewName = nameof(WorldSelectConfirmViewName);
    const string CancelConfirmViewName = nameof(CancelConfirmViewName);
    const string NoAccountViewName = nameof(NoAccountViewName);

    public CommonUniqueDialog dialog = null!;
    public Text campaignTitleText = null!;
    public InfiniteGridScroll worldListScroll = null!;
    public InfiniteGridScroll itemListScroll = null!;
    public LimitPlayWorldDisplay limitPlayWorldDisplay = null!;

    readonly PopSerialPresentProperties popProperties = new();
    PlayerUnsignedSerialListResponse list = new();
    ServerListModel[] worlds = [];
    /// <summary>
    /// Null until a world is clicked. OnClickButton asks for confirmation only when it is set,
    /// which is what allows the later uses of selected without a check.
    /// </summary>
    ServerListModel? selected;

    static DynamicLinkManager Links => ComponentLocator.Get<DynamicLinkManager>();

    protected override void InitializeOnce()
    {
        // The callbacks read the fields when a cell is drawn, so they can be registered now, while
        // the lists are still empty.
        worldListScroll.Fill<ServerListCell>(cell => cell.Setup(worlds[cell.Index], worlds[cell.Index] == selected, OnClickServerList));
        itemListScroll.Fill<CommonItemListCell>(cell => cell.Setup(list.reward_list[cell.Index].ToCommonItemListContent()));
        campaignTitleText.Value = Links.CampaignTitle;
        // Back must first ask for confirmation, so the dialog may not close by itself.
        dialog.IsClickBackButtonAutoClose = false;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, false);
        dialog.OnClickButton.AddListener(OnClickButton);
        dialog.OnClosed.AddListener(() => CloseView(popProperties));
    }

    /// <summary>
    /// The failure callback closes the view. When the code is to blame, Send runs it only after the
    /// error dialog has closed.
    /// </summary>
    protected override void OnLayerAppearOnce() => Links.RequestSerialList(OnResponseSerialList, () => CloseViewWhenOnTop());

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            // This notice has a single button, so the button type is not checked. The dialog
            // itself was not opened, hence the direct CloseView.
            case PopCommonDialogProperties { ViewName: NoAccountViewName }:
                Links.ClearUrl();
                CloseView();
                break;
            case PopCommonDialogProperties { ViewName: CancelConfirmViewName, ClickButtonType: ViewButtonType.Primary }:
                Links.ClearUrl();
                dialog.Close();
                break;
            // A cancelled confirmation matches no case, so the player returns to the list with the
            // selection kept.
            case PopCommonDialogProperties { ViewName: WorldSelectConfirmViewName, ClickButtonType: ViewButtonType.Primary }:
                // A world of another region needs the region dialog first, and its callback
                // decides with a restart of the app.
                if (selected!.World.IsInCurrentRegion)
                    DecisionServer(resetApp: false);
                else
                    selected.World.World!.ApplicationRegion.SelectRegionDialog(() => DecisionServer(resetApp: true));
                break;
        }
    }

    /// <summary>
    /// Both lists are replaced before the scrolls are set up, because the cells index into them.
    /// </summary>
    void OnResponseSerialList(PlayerUnsignedSerialListResponse response)
    {
        (list, worlds) = (response, ServerListModel.ForSerialCode(response));
        if (!worlds.Any(world => world.IsCreatedAccount))
        {
            Ask(NoAccountViewName, LocalizationText.Format("SerialPresent-NoAccount-Message", Links.CampaignTitle), hasChoice: false);
            return;
        }
        limitPlayWorldDisplay.Setup(response.world_limitation);
        dialog.Open();
        worldListScroll.Setup(worlds.Length);
        itemListScroll.Setup(response.reward_list.Length);
    }

    void OnClickServerList(ServerListModel model)
    {
        if (model.IsReceived)
            return;
        if (model.IsLimitPlayWorld)
        {
            WorldUtility.TellOfLimit("LimitPlayWorldDialog-Message", list.world_limitation.TimeLeft());
            return;
        }
        selected = model;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, true);
        // Refreshing all cells also removes the mark from the world selected before.
        worldListScroll.Refresh(isAllCell: true);
    }

    void OnClickButton(ButtonType type)
    {
        if (type == ButtonType.Back)
            Ask(CancelConfirmViewName, LocalizationText.Get("SerialPresent-CancelConfirm-Message"));
        else if (selected is null)
            this.ShowLocalizedToast("TitleSerialPresentDialogLayer-Toast-Unselected");
        else
        {
            // A world without an account may be chosen too, but the confirmation then uses its own
            // text.
            var key = selected.IsCreatedAccount
                ? "SerialPresent-WorldSelectConfirm-Message"
                : "SerialPresent-WorldSelectConfirmBeforeTutorial-Message";
            Ask(WorldSelectConfirmViewName, LocalizationText.Format(key, selected.World.World!.Name));
        }
    }

    void DecisionServer(bool resetApp)
    {
        WorldSettings.Choose(selected!.World);
        // CreateCache reads the campaign and code from Links, so it must precede ClearUrl, which
        // empties them. Clear would not do here, as it also deletes the claim just stored.
        Links.CreateCache(selected.WorldId);
        Links.ClearUrl();
        // Set before dialog.Close, because the close listener hands popProperties to the caller.
        popProperties.IsDecision = !resetApp;
        if (resetApp)
            BootstrapDirector.ResetApplication();
        else
            dialog.Close();
    }

    static void Ask(string viewName, string message, bool hasChoice = true) => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        ViewName = viewName,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = message,
        Icon = "letter",
        BackButton = LocalizationText.Get(hasChoice ? "dialog_button_cancel" : "dialog_button_close"),
        PrimaryButton = hasChoice ? LocalizationText.Get("dialog_button_decision") : null,
    });
}
