/*
 * Occasions of a reaction, searched for together with the character.
 */
namespace MasterData;

public enum PresentPartyReactionType
{
    present_received = 1,
    rank_up = 2,
}
