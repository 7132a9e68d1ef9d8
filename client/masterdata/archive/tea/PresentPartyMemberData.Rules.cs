/*
 * Serves two sorts of party member, told apart by CharacterIdForPresentParty: 0 means a regular
 * character, any other value a row of the present party character table.
 */
namespace MasterData;

public sealed partial class PresentPartyMemberData
{
    public bool HasCharacterIdForPresentParty => CharacterIdForPresentParty != 0;

    public PresentPartyCharacterData? CharacterForPresentParty =>
        field ??= HasCharacterIdForPresentParty
            ? Tables.PresentPartyCharacter.FirstOrDefaultWithErrorLog(CharacterIdForPresentParty)
            : null;

    /// <summary>Empty for a regular character, who is named by the character table.</summary>
    public string Name => CharacterForPresentParty?.Name ?? "";

    /// <summary>
    /// Empty for a regular character, like Name.
    /// </summary>
    public string Phonetic => CharacterForPresentParty?.Phonetic ?? "";

    /// <summary>
    /// A present party character's id replaces CharacterId in the search, so the reaction table's
    /// CharacterId column holds ids of both sorts.
    /// </summary>
    public PresentPartyReactionData[] Reactions(PresentPartyReactionType reactionType) => Tables.PresentPartyReaction.AllWith(
        row => (row.CharacterId, row.ReactionType), (HasCharacterIdForPresentParty
            ? CharacterIdForPresentParty
            : CharacterId, reactionType));
}
