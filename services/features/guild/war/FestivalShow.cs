/*
 * Plays one fight as soon as it is constructed and keeps the log, the result and both teams as
 * they come out of it. CastOf and Enter turn each team into fighters with the week's bonuses and
 * the tiredness applied, Fight.Play produces the log, and After reads the remaining HP and SP back
 * out of it. The teams passed in are not modified; whoever constructs the show must store the new
 * ones.
 */
using Korvane.Services.Battles;
using static MasterData.GvgBattleResultType;

namespace Korvane.Services;

/// <summary>One show between two teams. HP and SP carry over, the week's favourite is stronger, and a run of wins tires.</summary>
sealed class FestivalShow
{
    const int TurnLimit = 4;

    readonly Festival festival;

    public FestivalShow(Festival festival, Team visitors, Team hosts, int seed)
    {
        // This order is needed: CastOf reads the festival field, and After reads Log.
        this.festival = festival;
        Log = Fight.Play(
            CastOf(visitors, GvgAttackerOrDefenderType.attacker), CastOf(hosts, GvgAttackerOrDefenderType.defender), TurnLimit, seed);
        var outcome = (BattleResultType)Log.battle_result_type;
        Visitors = After(visitors, Log.attack_unit_deck, outcome == BattleResultType.win);
        Hosts = After(hosts, Log.defense_unit_deck, outcome == BattleResultType.lose);
        // The fight's outcome is seen from the visitors' side. If neither side won, the larger
        // share of entry HP left leads, compared by cross-multiplying to avoid division. Visitors
        // with 600 of 1000 against hosts with 500 of 800 give 480000 against 500000, so the hosts
        // lead. A tie also goes to the hosts.
        Result = outcome switch
        {
            BattleResultType.win => attacker_win,
            BattleResultType.lose => defender_win,
            _ => Visitors.Hp * hosts.Hp > Hosts.Hp * visitors.Hp ? ongoing_attack : ongoing_defense,
        };
    }

    public BattleBattleResult Log { get; }
    public GvgBattleResultType Result { get; }

    /// <summary>As they leave the boards.</summary>
    public Team Visitors { get; }

    public Team Hosts { get; }

    Cast CastOf(Team team, GvgAttackerOrDefenderType side)
    {
        // Person counts from 1, so person 1 is the first entry of People; 0 is the player and must
        // not reach that index.
        var owner = team.IsOwn ? festival.Player : Townsfolk.People[team.Person - 1].AsPlayer(festival.Player, festival.Now);
        // The player's units come from the cast stored at line-up, the townsfolk's are described
        // anew. Either way they must be in the order of team.Units, because they are zipped below.
        var units = team.IsOwn ? festival.State.Casts[team.Id] : [.. team.Units.Select(unit => owner.Describe(owner.Performer(unit.Uid)))];
        var hasFavourite = units.Any(unit => BonusesOf(unit).Any());
        var tiring = Tables.GvgDebuff.First(row => row.FavoriteFlag == hasFavourite && row.AttackerOrDefenderType == side);
        // Tiredness grows evenly with the wins and stops at the limit. With a rate of 0.5 and a
        // limit of 10, for example, 4 wins leave 0.8 of the attack, and 10 or more leave 0.5. The
        // cast to float prevents integer division.
        var vigour = 1 - tiring.MaximumDebuffRate * Math.Min(1f, team.Wins / (float)tiring.ConsecutiveWinsLimit);
        return new([.. units.Zip(team.Units, (unit, state) => Enter(unit, state, team, vigour))], team.Rank);
    }

    Fighter Enter(UnitPlayerSubUnit unit, TeamUnit state, Team team, float vigour)
    {
        var fighter = Fighter.Of(unit, $"{team.Person}", team.Name);
        // The changes go to a deep copy, so the stats that Fighter.Of returned keep their values.
        // Vigour lowers only the attack, not the HP.
        var (stats, attack) = (RecordCopy.Deep(fighter.Stats), vigour * Factor(UnitParameterType.attack));
        (stats.min_attack, stats.max_attack) = ((int)(stats.min_attack * attack), (int)(stats.max_attack * attack));
        stats.max_hp = (int)(stats.max_hp * Factor(UnitParameterType.max_hp));

        // A team lines up with its plain figures, so what it has left is a share of them.
        var hp = (long)Math.Ceiling(stats.max_hp * (double)state.Hp / state.MaxHp);
        // With 500 of 1000 HP left and a raised maximum of 1200, a unit enters with 600. Rounding
        // up keeps a unit that has any HP from entering with 0.
        return fighter with { Stats = stats, CarriedOver = (hp, Math.Min(state.Sp, stats.max_sp)) };

        // Bonuses of one type are added together before they apply: 0.1 and 0.2 give a factor of
        // 1.3, and none gives 1.
        float Factor(UnitParameterType type) => 1 + BonusesOf(unit).Where(row => row.ParameterType == type).Sum(row => row.Value);
    }

    IEnumerable<GvgCharacterBonusEffectData> BonusesOf(UnitPlayerSubUnit unit)
    {
        var (seasonId, week) = (festival.Hours.Season?.Id, festival.Hours.WeekNumber);
        return from bonus in Tables.GvgCharacterBonus
               where bonus.CharacterId == unit.character.unit_id && bonus.SeasonId == seasonId && bonus.WeekNumber == week
               join effect in Tables.GvgCharacterBonusEffect on bonus.CharacterBonusGroupId equals effect.CharacterBonusGroupId
               select effect;
    }

    Team After(Team team, BattleUnitDeck deck, bool hasWon)
    {
        // Those who had bowed out before are not in the log.
        var entered = new Queue<BattleUnitInfo>([.. deck.forward_units, .. deck.reserve_units]);
        // Flattened in the order of play, so that the last match for a unit is its final state.
        var effects = Log.turn_logs.SelectMany(turn => turn.action_logs).SelectMany(action => action.effect_logs).ToList();
        // Only units that entered with HP take a card from the queue, so the log's forward and
        // then reserve units must follow the team's order. Those at 0 HP keep their place, which
        // keeps positions comparable between the old and new team.
        return team with
        {
            Wins = team.Wins + (hasWon ? 1 : 0),
            Units = [.. team.Units.Select(unit => unit.Hp == 0 ? unit : Left(unit, entered.Dequeue()))],
        };

        // A unit that no effect touched keeps its old figures, including its old MaxHp. For the
        // others the raised maximum is stored along with the HP, so the share that Enter works out
        // next time is still right.
        TeamUnit Left(TeamUnit unit, BattleUnitInfo card) => effects.FindLast(effect => effect.unit_uuid == card.uuid) is { } last
            ? unit with { MaxHp = card.max_hp, Hp = last.after_hp, Sp = last.after_sp }
            : unit;
    }
}
