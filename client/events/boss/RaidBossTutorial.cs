using Korvane.Tutorial;

namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// The guide to lending a hand. While it speaks the button still says Join; then it turns into Lend a Hand before the player's eyes.
/// </summary>
public sealed class RaidBossTutorial : Component
{
    /// <summary>Lies over the real button.</summary>
    public Node footerButtons = null!;

    public float buttonSwitchWaitSeconds = 1.5f;

    IDisposable? wait;

    public static bool IsDue(TutorialAfterSignupType tutorial) =>
        EntityRepository.GetOrNull<PlayerTutorialEntity>()?.IsSequenceFinished((int)tutorial) == false;

    protected override void OnCreated()
    {
        this.WhileShown<ShowRaidBossRelieveTutorialMessage>(Broker.Default, _ => footerButtons.SetActive(true));
        this.WhileShown<StartRaidBossRelieveTutorialMessage>(Broker.Default, _ =>
        {
            this.BlockTapsFor(buttonSwitchWaitSeconds);
            wait = Timers.After(buttonSwitchWaitSeconds, Finish);
        });
    }

    // The guide waits for the end, so it must come even if the panel is hidden meanwhile.
    protected override void OnDisabled() => Finish();

    void Finish()
    {
        footerButtons.SetActive(false);
        if (wait is null)
            return;
        wait.Dispose();
        wait = null;
        Broker.Default.Publish(new EndRaidBossRelieveTutorialMessage());
    }
}
