/*
 * Runs the screen that lists the pass groups and the passes of the selected one. The answer to
 * ListRequest goes to OnList, which redraws from Passes and ends in Select; the selection is kept
 * as an id and looked up again on each use. Cells and lineup report clicks as messages, which are
 * handled while the layer is shown. A purchase runs from OpenConfirmation to the confirm dialog,
 * comes back through OnLayerResumeFrom and goes on to Buy.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.StageUpPass;

/// <summary>The ticket counter: the kinds of Season Ticket at the left, the tickets of the chosen one beside them.</summary>
public sealed class TownStageUpPassLayer : ViewLayer<TownStageUpPassLayerProperties>
{
    const string PurchasedViewName = "CommonPurchasedDialog";

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll sideMenu = null!;
    public StageUpPassLineup lineup = null!;
    public Node emptyNotice = null!;
    public CommonPushButton chargeRewardButton = null!;
    public CommonBadge chargeRewardBadge = null!;

    /// <summary>
    /// Kept as an id because the list can be replaced by a later answer. An id that matches no
    /// group makes SelectedPassGroup null, and OnList then falls back to the first group.
    /// </summary>
    int currentSelectPassGroupId;

    static StageUpPassEntity Passes => EntityRepository.Get<StageUpPassEntity>();
    static StageUpPassListRequest ListRequest => new() { is_display_advertisement_skip = AdvertisementUtility.IsAdvertisementEnable };

    /// <summary>
    /// Loaded at first use and then kept, so the cells and Select work on the same badge state.
    /// </summary>
    StageUpPassBadgeManager Badges => field ??= StageUpPassBadgeManager.Load();
    StageUpPassPassGroup? SelectedPassGroup => Passes.PassGroups.FirstWith(group => group.pass_group_id, currentSelectPassGroupId);

    protected override void InitializeOnce()
    {
        sideMenu.Fill<StageUpPassSideMenuCell>(cell =>
        {
            var group = Passes.PassGroups[cell.Index];
            cell.Setup(group, isSelected: group == SelectedPassGroup, Badges.IsBadgeOn(group));
        });
        chargeRewardButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonChargeReward"));
        // Purse changes count as well as group updates, because the cells show how much of the
        // payment item the player holds.
        TownBroker.Current.Receive<UpdatePassGroupMessage>().AsUnitObservable().Merge(Purse.Changes)
            .Subscribe(_ => sideMenu.Refresh(isAllCell: true)).AddTo(this);
        this.WhileShown<ClickSideMenuMessage>(message => Select(message.PassGroupId));
        this.WhileShown<ClickPassMessage>(OpenConfirmation);
        this.WhileShown<ClickCautionMessage>(message => OpenCaution(message.CautionMessage));
        this.WhileShown<ClickReceiveDailyBonusMessage>(message =>
            this.Send(new StageUpPassReceiveDailyBonusRequest { pass_id = message.PassId }, OnDailyBonus));
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(ListRequest, answer =>
    {
        // Has to be set before OnList runs, since OnList chooses the group to open by this id.
        currentSelectPassGroupId = Properties.PassGroupId;
        // Only an id above 0 that is missing from the list is logged. The screen opens all the
        // same, with the first group selected.
        if (currentSelectPassGroupId > 0 && SelectedPassGroup is null)
            Log.Error($"ステージアップパスにPassGroupId:{currentSelectPassGroupId}が見つかりません");
        this.OpenUntilClosed(dialog);
        OnList(answer);
    });

    protected override void OnLayerResume() => ShowWallet();

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerExit() => Broker.Default.Publish(new UpdateGlobalMenuStageUpPassMessage());

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A confirmed pass is bought with any button but Back, and no list is requested then,
        // because Buy redraws the menu itself. Otherwise the list is requested again when the
        // entity calls for it, or when the closed dialog reports a refresh or a received reward.
        if (properties
            is PopConfirmProperties { ClickButtonType: not ViewButtonType.Back, ConfirmedItemPackInfo: StageUpPassPackInfo pack })
            Buy(pack);
        else if (Passes.IsNeedUpdatePassGroupList
            || properties is PopCommonDialogProperties { IsRefresh: true } or PopCommonChargeRewardDialogProperties { IsReceived: true })
            UpdateStageUpPassList();
    }

    void UpdateStageUpPassList() => this.Send(ListRequest, OnList);

    void OnList(StageUpPassListResponse answer)
    {
        chargeRewardBadge.SetActive(answer.has_unreceived_charge_rewards);
        Badges.SetLastViewAt(ServerDateTime.Now);
        // The fill callback indexes PassGroups by the cell's index, so the count must come from
        // the same array.
        sideMenu.Setup(Passes.PassGroups.Length);
        emptyNotice.SetActive(Passes.PassGroups is []);
        lineup.Node.SetActive(Passes.PassGroups is not []);
        // The selection survives a new list as long as its group is still in it, and otherwise
        // moves to the first group. With an empty list there is nothing to select, and the notice
        // stays up.
        if ((SelectedPassGroup ?? Passes.PassGroups.FirstOrDefault()) is not { } group)
            return;
        sideMenu.ScrollToViewIndex(Array.IndexOf(Passes.PassGroups, group), isFitToTop: true);
        Select(group.pass_group_id);
    }

    void Select(int passGroupId)
    {
        // The id goes first, because the refreshed cells, the lineup and the wallet read
        // SelectedPassGroup. It must belong to a listed group, as the lineup is given the result
        // without a null check.
        currentSelectPassGroupId = passGroupId;
        // Told before the refresh, so that the redrawn cells ask for their badges after this group
        // has been added.
        Badges.AddPassGroupId(passGroupId);
        sideMenu.Refresh(isAllCell: true);
        lineup.Setup(SelectedPassGroup!);
        ShowWallet();
    }

    void ShowWallet()
    {
        // Without a selected group nothing is published. The same holds while the node is
        // inactive, so an answer that arrives then does not bring up the wallet bar.
        if (SelectedPassGroup is { } group && Node.ActiveInHierarchy)
            Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(group.PaymentType.ToItemType())]));
    }

    void OpenConfirmation(ClickPassMessage message)
    {
        // The message carries only an id, so group and pass are looked up again in the current
        // list. If either is gone, the list is requested anew and no dialog opens.
        if (SelectedPassGroup is not { } group || group.PassList?.FirstWith(each => each.pass_id, message.PassId) is not { } pass)
        {
            UpdateStageUpPassList();
            return;
        }
        var question = new ConfirmProperties { IsStageUpPass = true, IsBackButtonOnly = message.IsBackButtonOnly, ViewName = View!.Name };
        question.SetItemPackInfo(new StageUpPassPackInfo(group, pass));
        ViewDirector.Push("CommonShopConfirmPackDialog", question);
    }

    /// <summary>
    /// An empty caution falls back to the general notice of the selected group's pass type.
    /// </summary>
    void OpenCaution(string caution) =>
        ShopNotices.PushNotes(caution is "" ? SelectedPassGroup!.PassType.ToNoticeMessage() : caution);

    void Buy(StageUpPassPackInfo pack)
    {
        var price = pack.Price;
        // The quantity sent is what the client counts the player as holding of the price item, not
        // what the pass costs.
        var request = new StageUpPassBuyRequest
        {
            pass_id = pack.Pass.pass_id,
            current_item_info =
                new() { type = (int)price.ItemType, id = price.ItemId, quantity = price.ItemType.ToPossession(price.ItemId) },
        };
        this.Send(request, answer =>
        {
            chargeRewardBadge.SetActive(answer.has_unreceived_charge_rewards);
            // Noted in the entity before ShowWhatWaits redraws the menu from it.
            Passes.PushPurchaseGroupId(pack.PassGroup.pass_group_id);
            ShowWhatWaits();
            ViewDirector.Push(PurchasedViewName, new CommonPurchasedDialogProperties
            {
                Title = LocalizationText.Get("PurchasedDialog-Title-Shop"),
                Message = LocalizationText.Format("PurchasedDialog-Message-Charge", pack.PackName),
                PurchasedItems = [new(ItemType.stage_up_pass, answer.pass_id, 1)],
                WalletItems = [new(price.ItemType)],
            });
        });
    }

    void OnDailyBonus(StageUpPassReceiveDailyBonusResponse answer)
    {
        ShowWhatWaits();
        // Only created here, not pushed: StartGetFlow takes the view together with the updated and
        // converted items.
        var received = ViewDirector.CreateView(PurchasedViewName);
        // Lists only items whose quantity rose, each with its gain: 3 before and 8 after gives 5.
        // An item that stayed the same or fell is left out.
        received.Properties = new CommonPurchasedDialogProperties
        {
            Title = LocalizationText.Get("ClaimItem"),
            Message = LocalizationText.Get("ClaimedDailyBenefitsMessage"),
            PurchasedItems = [..
                from item in answer.updated_items
                where item.after_quantity > item.before_quantity
                select new CommonItemListContent(item.ItemType, item.id, item.after_quantity - item.before_quantity)],
        };
        ItemDialogUtility.StartGetFlow(
            received, answer.updated_items, answer.converted_items, "CommonItemConvertDialog-Title", "CommonItemConvertDialog-Message",
            receiveSubUnitAvatarView: null);
    }

    /// <summary>
    /// Redraws the menu after something was bought or received and passes on to the home entity
    /// whether a daily reward still waits. Without a home entity the second step is skipped.
    /// </summary>
    void ShowWhatWaits()
    {
        sideMenu.Refresh(isAllCell: true);
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForStageUpPass(Passes.HasUnreceivedDailyReward);
    }
}
