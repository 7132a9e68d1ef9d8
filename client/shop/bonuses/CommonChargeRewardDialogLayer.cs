/*
 * Loads the player's points and received reward IDs, lists the rewards with the claimable ones on
 * top, and claims them singly or all at once. ShowRows derives the rows from points and
 * receivedIds, so both must be set before it runs. A claim from a cell's message or from the
 * dialog's button goes through Receive, which adds the new IDs and calls ShowRows again.
 */
using Korvane.Common.Shop;

namespace Korvane.Common.Charge;

/// <summary>The Regular's Card: a reward for each stamp that spending has earned.</summary>
public sealed class CommonChargeRewardDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text todaysPurchases = null!;
    public CommonPushButton pointDetailButton = null!;
    public Node emptyNotice = null!;

    readonly PopCommonChargeRewardDialogProperties answer = [];
    ConsumptionPointEntity points = new();
    int[] receivedIds = [];
    ChargeRewardInfo[] rows = [];

    int[] ClearedIds => [.. rows.Where(row => row.CurrentState == RewardStateType.Cleared).Select(row => row.Id)];

    protected override void InitializeOnce()
    {
        this.PauseUnitEntrance();
        pointDetailButton.OnClickUp.AddListener(() => ShopNotices.PushPoints(points));
        dialog.OnAnswer(ButtonType.Normal1, () => Receive(ClearedIds));
        gridScroll.Fill<ChargeRewardCell>(cell => cell.OnUpdate(rows[cell.Index], points.TotalPoint));
        this.WhileOnTop<ChargeRewardOnReceiveMessage>(Broker.Default, message => Receive([message.Id]));
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(new ChargeChargeRewardInfoRequest(), info =>
    {
        (points, receivedIds) = (info.consumption_point_info, info.received_charge_reward_group_ids);
        this.OpenUntilClosed(dialog, answer);
        ShowRows();
    });

    void ShowRows()
    {
        // False sorts before true: cleared rows (false, false) come first, rows in neither state
        // (false, true) next and received ones (true, true) last.
        rows = [.. MasterDataManager.Current.ChargeRewardGroup.ToChargeRewardInfo(points.TotalPoint, receivedIds)
            .OrderBy(row => (row.CurrentState == RewardStateType.Received, row.CurrentState != RewardStateType.Cleared))];
        todaysPurchases.Set(points.TotalPoint);
        emptyNotice.SetActive(rows is []);
        gridScroll.Setup(rows.Length);
        var receiveAll = dialog.GetCommonDialogButton(ButtonType.Normal1)!.Button;
        // The inner assignment sets IsInteractable and hands the same value to SetColor, so look
        // and behaviour agree.
        receiveAll.SetColor(receiveAll.IsInteractable = ClearedIds is not []);
    }

    void Receive(int[] ids) => this.Send(new ChargeChargeRewardReceiveRequest { charge_reward_group_ids = ids }, received =>
    {
        (answer.IsReceived, receivedIds) = (true, [.. receivedIds, .. received.charge_reward_group_ids]);
        // The points are not asked for again; the longer list of received IDs is enough to move
        // the claimed rows.
        ShowRows();
        var view = ViewDirector.CreateView("CommonGetRewardDialog");
        view.Properties = new CommonGetRewardDialogProperties { Contents = [.. received.updated_items.ToCommonItemListContents()] };
        ItemDialogUtility.StartGetFlow(
            view, received.updated_items, received.converted_items,
            "CommonItemConvertDialog-Title", "CommonItemConvertDialog-Message", null);
    });
}
