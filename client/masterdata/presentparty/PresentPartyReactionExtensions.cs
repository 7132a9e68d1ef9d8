/*
 * Picks a reaction by shuffling, or null when the array is empty.
 */
namespace MasterData;

public static class PresentPartyReactionExtensions
{
    public static PresentPartyReactionData? RandomChoice(this PresentPartyReactionData[] reactions) => reactions.Shuffle().FirstOrDefault();
}
