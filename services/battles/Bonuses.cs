using Pellox.Network.Models;
using static MasterData.UnitParameterType;

namespace Korvane.Services.Battles;

/// <summary>What others lend a cast for a whole fight. The log names each bonus, so that the player can look it up.</summary>
public static class Bonuses
{
    /// <summary>With the Harmonies of a Chorus in these costumes.</summary>
    public static Cast WithChorus(this Cast cast, IEnumerable<SubUnitAvatarData> chorus)
    {
        var harmonies = DeckLinkSkill.ActiveFor(chorus);
        return cast with { Fighters = [.. cast.Fighters.Select(fighter => harmonies.Aggregate(fighter, WithHarmony))] };
    }

    /// <summary>For a bonus that is no skill, and which the log therefore does not name.</summary>
    public static Cast WithAttackRaised(this Cast cast, float share) =>
        cast with { Fighters = [.. cast.Fighters.Select(fighter => Raised(fighter, attack, AddType.ratio, share))] };

    /// <param name="source">The link skill's id, or the costume of the performer who brings the bonus.</param>
    public static Fighter With(this Fighter fighter, MemoriaSkillData skill, MemoriaSkillInfoType kind, int source)
    {
        var card = RecordCopy.Deep(fighter.Card);
        card.effective_memoria_skills =
            [.. card.effective_memoria_skills, new() { memoria_skill_id = skill.Id, type = (int)kind, value = source }];
        fighter = fighter with { Card = card };
        return skill.SkillEffect is { EffectType: MemoriaEffectType.parameter_up, ParameterUp: { } rise }
            ? Raised(fighter, rise.UnitParameterType, rise.AddType, rise.Value)
            : fighter;
    }

    static Fighter WithHarmony(Fighter fighter, DeckLinkSkill harmony) =>
        fighter.With(harmony.MemoriaSkill!, MemoriaSkillInfoType.link_skill, harmony.LinkSkillId);

    static Fighter Raised(Fighter fighter, UnitParameterType raised, AddType how, double amount)
    {
        var stats = RecordCopy.Deep(fighter.Stats);
        (stats.max_hp, stats.max_attack, stats.min_attack) =
            (Of(max_hp, stats.max_hp), Of(attack, stats.max_attack), Of(attack, stats.min_attack));
        (stats.defense, stats.patience) = (Of(defense, stats.defense), Of(patience, stats.patience));
        (stats.accuracy, stats.evasion, stats.critical) =
            (Of(accuracy, stats.accuracy), Of(evasion, stats.evasion), Of(critical, stats.critical));
        return fighter with { Stats = stats, Grace = Of(agility, fighter.Grace) };

        int Of(UnitParameterType type, int value) => type == raised
            ? (int)Math.Round(how == AddType.ratio ? value * (1 + amount) : value + amount)
            : value;
    }
}
