/*
 * Remembers finished tutorial ids and announces each one that Add newly records.
 */
namespace Korvane.Network.Entities;

/// <summary>The tutorial sequences that the player has finished.</summary>
public sealed class PlayerTutorialEntity(int[] finishedIds) : Entity<PlayerTutorialEntity>
{
    readonly List<int> finishedIdList = [.. finishedIds];

    public IReadOnlyList<int> FinishedIdList => finishedIdList;

    public bool IsSequenceFinished(int tutorialId) => finishedIdList.Contains(tutorialId);

    public void Add(int tutorialId)
    {
        if (IsSequenceFinished(tutorialId))
            return;
        // Stored before the message goes out, so that a subscriber who asks already finds the
        // sequence finished.
        finishedIdList.Add(tutorialId);
        Broker.Default.Publish(new UpdatePlayerTutorialEntityMessage(tutorialId));
    }
}
