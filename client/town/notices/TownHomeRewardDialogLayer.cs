/*
 * Shows a home reward with its items and claims it from the server, after a video if one is due.
 * OnLayerAppearOnce finds the reward by the id in the properties and settles whether a video is
 * needed. Claim then sends the request directly or by way of ClaimAfterVideo; both end in
 * OnReceived, which starts the item dialogs. On return from the received dialog the layer closes.
 */
namespace Pellox.Town.Home;

public sealed class HomeRewardProperties : Properties
{
    public int HomeRewardId { get => Get<int>("HomeRewardId"); set => Set("HomeRewardId", value); }
}

/// <summary>
/// Offers the free reward of the home screen. One that costs a video is in the state "video", or "skip" if a pass spares the player that.
/// </summary>
public sealed class TownHomeRewardDialogLayer : ViewLayer<HomeRewardProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Prototype] public CommonItemTypeThumbnail itemThumbnail = null!;

    protected override void OnLayerAppearOnce()
    {
        // An unknown id closes the view before anything is wired or opened.
        if (MasterDataManager.Current.HomeReward.FirstOrDefaultWithErrorLog(Properties.HomeRewardId) is not { } reward)
        {
            CloseView();
            return;
        }
        // Without a pass entity the comparison is null against true, so the video is needed.
        var needsVideo = reward.IsAdvertisementReward && EntityRepository.Get<StageUpPassEntity>()?.IsEnableAdvertisementSkip != true;
        // A reward without advertisement passes "skip" with false and so is in neither state.
        Node.SetState(needsVideo ? "video" : "skip", reward.IsAdvertisementReward);
        foreach (var detail in reward.Details)
            itemThumbnail.Copy(itemThumbnail.Node.Parent).Setup(detail.ItemType, detail.ItemId, detail.ItemQuantity);

        // Every button type but Back claims. The answer about the video is the one from the
        // opening.
        dialog.OnClickButton.Where(type => type != ButtonType.Back).Subscribe(_ => Claim(reward, needsVideo)).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }

    protected override void OnLayerResumeFrom(string viewName, HomeRewardProperties properties)
    {
        if (viewName == "CommonItemReceivedDialog")
            CloseView();
    }

    static void Claim(HomeRewardData reward, bool needsVideo)
    {
        var request = new HomeRewardReceiveRequest { home_reward_id = reward.Id };
        if (needsVideo)
            ClaimAfterVideo(reward.HomeRewardScheduleId, request);
        else
            request.ToTask().OnResponse(OnReceived).AddToTaskQueue();
    }

    static void ClaimAfterVideo(int scheduleId, HomeRewardReceiveRequest request)
    {
        // The row is matched by the reward's schedule id, not by the id of the reward itself.
        var video = MasterDataManager.Current.AdvertisementReward.FirstOrDefault(row =>
            row is { AdvertisementRewardType: AdvertisementRewardType.home_reward, IsValid: true } && row.TargetId == scheduleId);
        if (video is null)
        {
            Log.Error($"HomeRewardScheduleId[{scheduleId}]に紐づく有効なAdvertisementRewardが設定されていません!!");
            return;
        }
        var videos = ComponentLocator.Get<AdvertisementHandler>();
        videos.StartShowRewardedVideo(video.Id, status =>
        {
            // Any other status sends no request, so the reward remains unclaimed.
            if (status == AdvertisementResultStatus.Success)
                videos.RequestRewardReceive(request, OnReceived);
        });
    }

    static void OnReceived(HomeRewardReceiveResponse response) =>
        ItemDialogUtility.StartGetFlow(response.updated_items, "ClaimRewards", "ClaimRewardsMessage");
}
