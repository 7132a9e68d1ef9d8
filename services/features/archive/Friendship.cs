/*
 * Keeps how far a player has come with each kind of unit, opens further steps and finds the skill
 * effects they grant. Player.Friendships holds only the Order of the step reached; StepOf turns it
 * back into a table row, and NextStep looks one higher. IsMet judges a step by star level and by
 * the tally that DeedsOf picks. Unlock takes a single step on request, while Backdate takes a unit
 * through its earned steps in one go.
 */
namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>The order of the step that has been reached, by kind of unit.</summary>
    public Dictionary<int, int> Friendships { get; init; } = [];

    /// <summary>
    /// CountWinTogether adds one for each kind of unit in the lineup of a won fight.
    /// </summary>
    public Dictionary<int, int> EventWinsByUnitId { get; init; } = [];
}

/// <summary>The steps of getting to know a performer. A ladder belongs to a character with one weapon, which is one kind of unit.</summary>
static class Friendship
{
    /// <summary>
    /// Backdate multiplies this by the star level, so a unit at level 3 is given 210 shows.
    /// </summary>
    const int ShowsALevel = 70;

    public static UnitCharacterRankUnlockResponse Unlock(UnitCharacterRankUnlockRequest request, Call call)
    {
        var (player, step) = (call.Player, Tables.CharacterRankCondition.Row(request.unlock_character_rank_condition_id));
        var unit = UnitOf(step);
        // Only the very next step passes, so none can be skipped or taken twice. After the last
        // step NextStep is null, which differs from any step and is refused as well.
        if (step != NextStep(player, unit) || step.StartAt > call.Now || !IsMet(player, unit, step))
            throw Refusal.Outdated($"The step {step.Id} of a Friendship is not ready.");
        // Has to be stored before the response is built, because RecordOf reads it back.
        player.Friendships[unit.Id] = step.Order;
        call.Ledger.Give(RewardsOf(step));
        // Of the troupe, only performers on whom the step's skill has an effect are sent again; a
        // step without a skill sends none.
        return new()
        {
            updated_character_rank = RecordOf(player, unit),
            player_decks = DeckHandlers.Decks(player),
            sub_units = [.. player.Troupe
                .Where(one => step.CharacterRankSkill is { } skill && EffectsOf(skill, one.Unit).Any())
                .Select(player.Describe)],
        };
    }

    public static CharacterPlayerCharacterRank RecordOf(Player player, SubUnitData unit)
    {
        // A unit without an entry counts as order 0. Where no step is found, both ids below become
        // 0.
        var reached = StepOf(unit, player.Friendships.GetValueOrDefault(unit.Id));
        return new()
        {
            character_id = unit.CharacterId,
            weapon_type = (int)unit.WeaponType,
            max_star_level = LevelOf(player, unit),
            current_condition_id = reached?.Id ?? 0,
            character_rank_id = reached?.CharacterRankId ?? 0,
        };
    }

    /// <summary>What the player's Friendships give to that kind of unit: its own, and those with anybody who has the same weapon.</summary>
    public static IEnumerable<PassiveSkillEffectData> EffectsFor(Player player, SubUnitData unit) => Tables.CharacterRankSkill
        .Where(skill => HasReached(player, skill.Condition1) || HasReached(player, skill.Condition2))
        .SelectMany(skill => EffectsOf(skill, unit));

    /// <summary>Counts a fight in a room for those who played in it, if it was won.</summary>
    public static CharacterCharacterRankUnitCondition[] CountWinTogether(Player player, EventFight fight)
    {
        // A lost fight leaves the list empty, so no tally rises and the answer has no rows.
        var unitIds = fight.Result.IsWin ? UnitIdsIn(player, fight.Lineup) : [];
        foreach (var unitId in unitIds)
            player.EventWinsByUnitId[unitId] = player.EventWinsByUnitId.GetValueOrDefault(unitId) + 1;
        return ArchiveHandlers.Counts(player, CharacterRankConditionType.required_regular_raid_clear_count, unitIds);
    }

    /// <summary>
    /// For a troupe with a past: its first cast has played shows, and all but so many of the steps that this earned are collected.
    /// </summary>
    public static void Backdate(Ledger ledger, int leftToCollect = 0)
    {
        var player = ledger.Player;
        var cast = UnitIdsIn(player, player.Lineups[1]);
        foreach (var unit in player.MetUnitIds.Select(Tables.SubUnit.Row))
        {
            // The shows must be written before the steps are judged, because IsMet reads them
            // through DeedsOf.
            if (cast.Contains(unit.Id))
                player.ShowsByUnitId[unit.Id] = ShowsALevel * LevelOf(player, unit);
            // Stops at the first step that is not met, even if a later one would be, so the table
            // must list a unit's steps in order.
            var earned = Tables.CharacterRankCondition.Where(step => UnitOf(step) == unit).TakeWhile(step => IsMet(player, unit, step));
            // For the first leftToCollect units of the cast, the last earned step is held back.
            // With steps 1 to 5 earned, such a unit ends at 4 and the player can unlock the fifth.
            foreach (var step in earned.SkipLast(cast.Take(leftToCollect).Contains(unit.Id) ? 1 : 0))
            {
                player.Friendships[unit.Id] = step.Order;
                // Gives only rewards that are one of a kind and not yet held; other rewards of
                // these past steps are left out.
                ledger.Give(RewardsOf(step).Where(gift => Ledger.IsOneOfAKind(gift.Type) && player.Quantity(gift.Type, gift.Id) == 0));
            }
        }
    }

    /// <summary>
    /// Empty places hold 0 and are dropped. Two performers of the same kind yield one id, so a win
    /// counts once for that kind.
    /// </summary>
    static int[] UnitIdsIn(Player player, Lineup lineup) =>
        [.. lineup.Places.Where(id => id != 0).Select(id => player.Performer(id).UnitId).Distinct()];

    /// <summary>
    /// An effect applies if it targets the unit's character or its weapon type; other targets do
    /// not match here. A skill that lacks a link on the way to its effects yields none.
    /// </summary>
    static IEnumerable<PassiveSkillEffectData> EffectsOf(CharacterRankSkillData skill, SubUnitData unit) =>
        (skill.SkillEffect?.PassiveSkill?.PassiveSkillEffects ?? []).Where(effect => effect.Target switch
        {
            SkillTarget.character => effect.TargetId == unit.CharacterId,
            SkillTarget.weapon_type => effect.TargetId == (int)unit.WeaponType,
            _ => false,
        });

    /// <summary>
    /// Having gone beyond the step counts too. A missing condition counts as not reached, so
    /// EffectsFor can test both conditions of a skill that has only one.
    /// </summary>
    static bool HasReached(Player player, CharacterRankConditionData? step) =>
        step is not null && player.Friendships.GetValueOrDefault(UnitOf(step).Id) >= step.Order;

    /// <summary>
    /// A step without a weapon type belongs to the character's default gallery unit, any other to
    /// the first unit with the same character and weapon.
    /// </summary>
    static SubUnitData UnitOf(CharacterRankConditionData step) => step.WeaponTypeId == 0
        ? Tables.Character.Row(step.CharacterId).DefaultGalleryUnit!
        : Tables.SubUnit.First(unit => unit.CharacterId == step.CharacterId && unit.WeaponType == step.WeaponType);

    static CharacterRankConditionData? StepOf(SubUnitData unit, int order) =>
        Tables.CharacterRankCondition.FirstWith(step => (UnitOf(step).Id, step.Order), (unit.Id, order));

    /// <summary>
    /// Without an entry this looks for the step of order 1, so a ladder has to start there and rise
    /// without gaps.
    /// </summary>
    static CharacterRankConditionData? NextStep(Player player, SubUnitData unit) =>
        StepOf(unit, player.Friendships.GetValueOrDefault(unit.Id) + 1);

    static IEnumerable<Goods> RewardsOf(CharacterRankConditionData step) =>
        Tables.CharacterRankReward.Where(row => row.ConditionId == step.Id)
            .Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity));

    /// <summary>
    /// A unit that has been met counts as level 1 at least, even if its recorded star level is 0.
    /// </summary>
    static int LevelOf(Player player, SubUnitData unit) =>
        Math.Max(player.HeightOf(unit.Id).StarLevel, player.MetUnitIds.Contains(unit.Id) ? 1 : 0);

    /// <summary>
    /// Without a counted requirement the pattern does not match, and the star level alone decides.
    /// Otherwise the tally must reach the count as well: 9 deeds of 10 are not enough.
    /// </summary>
    static bool IsMet(Player player, SubUnitData unit, CharacterRankConditionData step) =>
        LevelOf(player, unit) >= step.RequiredStarLevel
        && (step.CountedRequirement is not var (type, count) || DeedsOf(player, type).GetValueOrDefault(unit.Id) >= count);

    /// <summary>
    /// Hands out the player's own dictionary, not a copy, so callers should only read it. Types not
    /// named here fall through to the duets.
    /// </summary>
    public static Dictionary<int, int> DeedsOf(Player player, CharacterRankConditionType type) => type switch
    {
        CharacterRankConditionType.required_produce_clear_count => player.ShowsByUnitId,
        CharacterRankConditionType.required_regular_raid_clear_count => player.EventWinsByUnitId,
        CharacterRankConditionType.required_training_count => player.DrillsByUnitId,
        _ => player.DuetsByUnitId,
    };
}
