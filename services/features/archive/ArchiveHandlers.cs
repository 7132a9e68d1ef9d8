namespace Korvane.Services;

static class ArchiveHandlers
{
    public static ArchiveIndexResponse Index(ArchiveIndexRequest request, Call call)
    {
        var player = call.Player;
        int[] Ids(ItemType type) => [.. player.Held(type).Select(held => held.Id)];
        return new()
        {
            player_archive_still_ids = Ids(ItemType.still),
            player_archive_video_ids = Ids(ItemType.movie),
            player_archive_voice_ids = Ids(ItemType.voice),
            player_character_ranks = RanksOf(player),
        };
    }

    public static ArchiveVoiceBuyResponse BuyVoices(ArchiveVoiceBuyRequest request, Call call)
    {
        foreach (var voice in request.voice_ids.Where(id => call.Player.Quantity(ItemType.voice, id) == 0).Select(Tables.Voice.Row))
        {
            call.Ledger.Pay(new Goods(voice.PaymentItemType, 0, voice.PaymentItemQuantity));
            call.Ledger.Give(new Goods(ItemType.voice, voice.Id, 1));
        }
        return new();
    }

    public static CharacterCharacterRankUnitCondition[] ShowCounts(Player player, IEnumerable<int> unitIds) => [..
        from unitId in unitIds
        select new CharacterCharacterRankUnitCondition
        {
            character_rank_condition_type = (int)CharacterRankConditionType.required_produce_clear_count,
            sub_unit_id = unitId,
            value = player.ShowsByUnitId.GetValueOrDefault(unitId),
        }];

    public static CharacterPlayerCharacterRank[] RanksOf(Player player) =>
        [.. player.MetUnitIds.Select(unitId => Acquaintance(player, Tables.SubUnit.Row(unitId)))];

    static CharacterPlayerCharacterRank Acquaintance(Player player, SubUnitData unit) => new()
    {
        character_id = unit.CharacterId,
        weapon_type = (int)unit.WeaponType,
        max_star_level = player.Troupe.Where(one => one.UnitId == unit.Id).Max(one => (int?)one.Lesson.StarLevel) ?? 1,
    };
}
