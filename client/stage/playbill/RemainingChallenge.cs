/*
 * Shows how many boss challenges remain, 0 without a boss, and reads the count again on
 * UpdateProduceBossMessage; its button just publishes a request for more.
 */
namespace Korvane.Town.Produce;

public sealed class RemainingChallenge : Component
{
    public Text bossCountText = null!;
    public CommonPushButton addBossChallengeButton = null!;

    public void Setup() => bossCountText.Set(EntityRepository.Get<ProduceEntity>().Boss?.RemainingChallengeCount ?? 0);

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<UpdateProduceBossMessage>(_ => Setup()).AddTo(this);
        addBossChallengeButton.OnClickUp.AddListener(() => Broker.Default.Publish(new SelectAddBossChallenge()));
    }
}
