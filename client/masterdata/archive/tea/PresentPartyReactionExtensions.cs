/*
 * Picks one of a member's reactions and speaks its voice cue.
 */
namespace MasterData;

public static class PresentPartyReactionExtensions
{
    /// <summary>
    /// Null when the array is empty.
    /// </summary>
    public static PresentPartyReactionData? RandomChoice(this PresentPartyReactionData[] reactions) => reactions.Shuffle().FirstOrDefault();

    /// <summary>The channel that speaks, or -1.</summary>
    public static int PlayVoice(this PresentPartyReactionData reaction) => VoiceExtensions.Speak(reaction.CharacterId, reaction.CueName);
}
