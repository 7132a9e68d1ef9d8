/*
 * Builds casts of computer-led fighters from deck ids. Each public method finds a deck, joins its
 * members to their rows and songs, and picks a role for each; Make then turns level, rarity, style
 * and role into a Fighter. Level curves and role rates come from the BattleNumbers sheets, the
 * rest from the game data tables. Lookups with First throw when the row is missing, so a deck must
 * be complete in the tables.
 */
namespace Korvane.Services.Battles;

/// <summary>The casts that the game data sends against the player.</summary>
public static class Opponents
{
    /// <summary>
    /// Added to the stage number to give the deck id: stage 3 uses deck 1003.
    /// </summary>
    const int ShowDecks = 1000;
    const int FullSp = 100;

    /// <summary>The guests of a scene's ordinary shows.</summary>
    public static Cast OfShow(ProduceStageData stage) => OfProduceDeck(ShowDecks + stage.Number);

    public static Cast OfFinale(ProduceStageData stage) =>
        OfProduceDeck(Tables.ProduceBossSetting.First(boss => boss.Id == stage.BossSettingId).NpcDeckId);

    /// <summary>The deck of an event's quest. Whoever leads it is a star, and a boss when it comes alone.</summary>
    public static Cast OfEvent(int npcDeckId, float levelRate = 1)
    {
        // The order matters beyond display, because the first member becomes the star below.
        var members = Tables.RaidNpcUnit.AllWith(unit => unit.NpcDeckId, npcDeckId).OrderBy(unit => unit.Order).ToList();
        return new Cast([..
            from member in members
            let npc = Tables.RaidNpc.First(row => row.Id == member.NpcId)
            let role = members.Count == 1 ? "boss" : member == members[0] ? "star" : "guest"
            let songs = Tables.RaidNpcSkill.AllWith(skill => skill.NpcSkillGroupId, npc.NpcSkillGroupId).OrderBy(skill => skill.Position)
            let level = (int)Math.Round(npc.Level * levelRate)
            select Make(npc.Id, npc, level, Role(role), songs.Select(skill => (long)skill.BattleSkillId))]);
    }

    /// <summary>The Strays that hold a lamp which no player has lit yet.</summary>
    public static Cast OfLamp(int npcDeckId, int level) => new([..
        from member in Tables.MultiPvpNpcUnit.AllWith(unit => unit.NpcDeckId, npcDeckId).OrderBy(unit => unit.Order)
        let npc = Tables.MultiPvpNpc.First(row => row.Id == member.NpcId)
        let songs = Tables.MultiPvpNpcSkill.AllWith(skill => skill.Id, npc.Id)
        select Make(npc.Id, npc, level, Role("guest"), songs.Select(skill => skill.BattleSkillId))]);

    /// <summary>
    /// A member takes the first role line whose Opponents cell lists its id, and is a guest when
    /// none does.
    /// </summary>
    static Cast OfProduceDeck(int deckId) => new([..
        from member in Tables.ProduceNpcUnit.AllWith(unit => unit.NpcDeckId, deckId)
        let npc = Tables.ProduceNpc.First(row => row.Id == member.NpcId)
        let role = BattleNumbers.OpponentRoles.FirstOrDefault(line => line.Ids("Opponents").Contains(npc.Id)) ?? Role("guest")
        let songs = Tables.NpcUnitSkill.AllWith(skill => skill.NpcId, npc.Id).OrderBy(skill => skill.ExecuteOrder)
        select Make(npc.Id, npc, npc.Level, role, songs.Select(skill => skill.BattleSkillId))]);

    static Sheet.Line Role(string name) => BattleNumbers.OpponentRoles.First(line => line["Role"] == name);

    static Fighter Make(int id, IBattleUnit npc, int level, Sheet.Line role, IEnumerable<long> songIds)
    {
        // Takes the last line at or below the level, without interpolating: with lines for 20 and
        // 30, level 25 uses 20. The lines must therefore rise by level, and a level below the
        // first line throws.
        var curve = BattleNumbers.OpponentLevels.Last(line => line.Whole("Level") <= level);
        // Rarity n gives 0.9 and each step above it adds 0.05; this scales HP and attack only.
        var frame = 0.9 + 0.05 * (npc.Rarity - AvatarRarity.n);
        // Applies to HP only.
        var build = npc.UnitType == UnitType.strength ? 1.06 : 0.97;
        var stats = new UnitBattleParameter
        {
            max_hp = (int)(curve.Number("MaxHp") * frame * role.Number("HpRate") * build),
            max_sp = FullSp,
            max_attack = (int)(curve.Number("Attack") * frame * role.Number("AttackRate")),
            defense = curve.Whole("Defense"),
            physical_defense = Styled("Defense", UnitType.strength) / 4,
            spiritual_defense = Styled("Defense", UnitType.intelligence) / 4,
            accuracy = Styled("Accuracy", UnitType.strength),
            evasion = Styled("Evasion", UnitType.agility),
            critical = Styled("Critical", UnitType.agility),
            patience = curve.Whole("Patience"),
        };
        var card = new BattleUnitInfo
        {
            unit_type = (int)BattleUnitType.npc_unit,
            unit_id = id,
            unit_level = level,
            talent_type = (int)UnitTalentType.normal,
        };
        // Songs stay at their first level, whatever the fighter's own level.
        Song[] songs = [.. songIds.Select(Song.AtFirstLevel)];
        return new Fighter(card, npc.ElementType, stats, Styled("Agility", UnitType.agility), curve.Whole("SpRecovery"), songs);

        // Favours one style per stat and drops fractions. A Defense cell of 100 gives 130 or 90,
        // which the whole-number division by 4 above turns into a physical defense of 32 or 22.
        int Styled(string column, UnitType strongStyle) => (int)(curve.Number(column) * (npc.UnitType == strongStyle ? 1.3 : 0.9));
    }
}
