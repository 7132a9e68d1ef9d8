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
        if (MasterDataManager.Current.HomeReward.FirstOrDefaultWithErrorLog(Properties.HomeRewardId) is not { } reward)
        {
            CloseView();
            return;
        }
        var needsVideo = reward.IsAdvertisementReward && EntityRepository.Get<StageUpPassEntity>()?.IsEnableAdvertisementSkip != true;
        Node.SetState(needsVideo ? "video" : "skip", reward.IsAdvertisementReward);
        foreach (var detail in reward.Details)
            itemThumbnail.Copy(itemThumbnail.Node.Parent).Setup(detail.ItemType, detail.ItemId, detail.ItemQuantity);

        dialog.OnClickButton.Where(type => type != ButtonType.Back).Subscribe(_ => Claim(reward, needsVideo)).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }

    protected override void OnLayerResumeFrom(string viewName, HomeRewardProperties properties)
    {
        if (viewName == "CommonItemReceivedDialog")
            CloseView();
    }

    void Claim(HomeRewardData reward, bool needsVideo)
    {
        if (needsVideo)
            this.ShowLocalizedToast("reward.no_video");
        else
            new HomeRewardReceiveRequest { home_reward_id = reward.Id }.ToTask().OnResponse(OnReceived).AddToTaskQueue();
    }

    static void OnReceived(HomeRewardReceiveResponse response) =>
        ItemDialogUtility.StartGetFlow(response.updated_items, "ClaimRewards", "ClaimRewardsMessage");
}
