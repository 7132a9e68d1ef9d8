namespace Korvane.Common.Vip;

/// <summary>Shows the Patron Rank where money is spent, keeps itself up to date, and leads to what the ranks bring.</summary>
public sealed class VipRankButton : Component
{
    public CommonPushButton informationButton = null!;
    public VipProgress progress = null!;
    public CommonBadge badge = null!;

    public void Setup()
    {
        if (EntityRepository.GetOrNull<PlayerEntity>()?.Player is not { } player)
            return;
        progress.Setup(player);
        badge.SetActive(player.HasVipReward);
    }

    protected override void OnCreated()
    {
        informationButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("CommonVipServiceDialog"));
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => Setup()).AddTo(this);
        Broker.Default.Subscribe<PlayerVipLevelUpMessage>(_ => Setup()).AddTo(this);
        Broker.Default.Subscribe<UpdateBadgeVipRewardMessage>(_ => Setup()).AddTo(this);
        Setup();
    }
}
