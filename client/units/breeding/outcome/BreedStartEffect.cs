using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>The two come on and sing.</summary>
public sealed class BreedStartEffect : Component
{
    public const string AvatarAnimationEventId = nameof(AvatarAnimationEventId);

    /// <summary>The server holds the Duet open already, so a figure that does not come must not hold it up.</summary>
    const float LoadingPatienceSeconds = 3;

    public Timeline timeline = null!;
    public PerformerFigure baseFigure = null!;
    public PerformerFigure partnerFigure = null!;

    public IEnumerator PlayRoutine(int baseSubUnitId, int partnerSubUnitId)
    {
        var (loading, deadline) = (2, Time.Unscaled + LoadingPatienceSeconds);
        timeline.Rebuild();
        baseFigure.Setup(baseSubUnitId, () => loading--);
        partnerFigure.Setup(partnerSubUnitId, () => loading--);
        yield return Wait.While(() => loading > 0 && Time.Unscaled < deadline);
        timeline.Play();
        yield return Wait.While(() => timeline.IsPlaying);
    }

    protected override void OnCreated() => Broker.Default.Subscribe<UITimelineMessage>(message =>
    {
        if (message.OwnerObject != Node || !message.IsMatchUIEvent(AvatarAnimationEventId))
            return;
        baseFigure.Cheer(isPlayVoice: true);
        partnerFigure.Cheer();
    }).AddTo(this);
}
