/*
 * Setup writes the title and arms the announcement, Play uses that up, and Stop disarms it and
 * hides the node. Callers may therefore call Play whenever the stage comes into view.
 */
namespace Korvane.Town.Produce;

/// <summary>Announces the stage of the next show, once for each <see cref="Setup"/>.</summary>
public sealed class NextChallenge : Component
{
    public Text titleText = null!;
    public Timeline timelineDirector = null!;

    bool isAnimationStandby;

    public void Setup(int stageId)
    {
        titleText.Set(MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(stageId)?.Name);
        isAnimationStandby = true;
    }

    public void Play()
    {
        if (!isAnimationStandby)
            return;
        isAnimationStandby = false;
        Node.SetActive(true);
        TimelinePlayer.PlayEffect(timelineDirector);
        SeType.NextStage.Play();
    }

    public void Stop()
    {
        // Disarmed here too, or a later Play would announce a stage that was called off.
        isAnimationStandby = false;
        timelineDirector.Stop();
        Node.SetActive(false);
    }
}
