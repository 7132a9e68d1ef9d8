using Korvane.Town.Member;

namespace Pellox.Development;

/// <summary>The first of the stage's cast at a glance, once the player has signed in.</summary>
public sealed class GalleryUnitSummary : Component
{
    [Below] public MemberStatusInformation summary = null!;
    public Node signedOut = null!;

    protected override void OnStart()
    {
        var leader = EntityRepository.GetOrNull<DeckEntity>()?.ProduceDeck?.SubUnits.FirstOrDefault();
        summary.Node.SetActive(leader is not null);
        signedOut.SetActive(leader is null);
        if (leader is not null)
            summary.Setup(leader);
    }
}
