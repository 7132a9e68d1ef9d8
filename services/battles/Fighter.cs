namespace Korvane.Services.Battles;

/// <summary>What a performer or a Stray brings on stage.</summary>
/// <param name="Card">Who it is, as the log shows it. The fight adds the uuid, HP, SP, songs and states.</param>
/// <param name="Grace">Decides the order within a turn.</param>
/// <param name="Breath">The SP regained each turn.</param>
public sealed record Fighter(BattleUnitInfo Card, UnitElementType Light, UnitBattleParameter Stats, int Grace, int Breath, Song[] Songs)
{
    public Knacks Knacks { get; init; } = new();

    /// <summary>For events in which HP and SP carry over from the last fight. Everybody else begins with both full.</summary>
    public (long Hp, int Sp)? CarriedOver { get; init; }

    public static Fighter Of(UnitPlayerSubUnit unit, string ownerId, string ownerName)
    {
        var (tables, character) = (MasterDataManager.Current, unit.character);
        var card = new BattleUnitInfo
        {
            unit_type = (int)BattleUnitType.sub_unit,
            unit_id = character.unit_id,
            avatar_id = character.avatar_id,
            unit_level = character.unit_level,
            breakthrough_count = character.breakthrough,
            talent_type = character.talent_type,
            token_id = character.token_id,
            is_lite_awakened = character.is_lite_awakened,
            total_battle_point = character.total_battle_point,
            owner_id = ownerId,
            owner_name = ownerName,
        };
        var light = tables.SubUnit.First(row => row.Id == character.unit_id).ElementType;
        Song[] songs = [.. character.battle_skill_level_ids.Select(id => Song.Of(tables.BattleSkillLevel.First(row => row.Id == id)))];
        return new Fighter(card, light, unit.battle_parameter, unit.base_parameter.agility, unit.special_parameter.sp_recovery, songs)
        {
            Knacks = Knacks.Of(unit.special_parameter, character.passive_skill_ids),
        };
    }
}
