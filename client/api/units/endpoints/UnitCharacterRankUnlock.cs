/*
 * Unlocks a character rank by the id of its condition. Unlike the single-unit calls, the answer
 * can bring many units and whole decks along with the updated rank, so its effects reach beyond
 * one unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitCharacterRankUnlockRequest : ApiRequest<UnitCharacterRankUnlockRequest, UnitCharacterRankUnlockResponse>
{
    public int unlock_character_rank_condition_id;

    public override string GetPath => "/api/unit/character_rank/unlock";
}

public sealed partial class UnitCharacterRankUnlockResponse : ApiResponse<UnitCharacterRankUnlockRequest, UnitCharacterRankUnlockResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public DeckPlayerDeck[] player_decks = [];
    public UnitPlayerSubUnit[] sub_units = [];
    public CharacterPlayerCharacterRank updated_character_rank = new();
    public ItemUpdatedItem[] updated_items = [];
}
