/*
 * Turns blows, healing and regained SP into changes of the actors, and logs each change as it is
 * made. Hit works out the damage and hands it to Hurt, which takes the HP and may trigger an
 * Encore; then the target either sends damage back or, if it fell, queues its last word. Drain is
 * left to the caller, who knows the sum of all hits. Nothing here checks whose turn it is.
 */
namespace Korvane.Services.Battles;

public sealed partial class Fight
{
    const int DamagePerAttack = 25;
    /// <summary>
    /// Turn 3 still gives a factor of 1, turn 4 gives 2, turn 5 gives 3, and it keeps growing by
    /// one each turn.
    /// </summary>
    const int RestlessFromTurn = 4;

    /// <summary>The house stamps its feet: damage doubles, then triples, so that no fight drags on.</summary>
    int Restlessness => Math.Max(1, turn - RestlessFromTurn + 2);

    /// <returns>The HP that the target lost.</returns>
    long Hit(Actor attacker, Actor target, double power, SongKind? song)
    {
        // The rolls for the big hit and for the attack come from the shared dice, so their order
        // is part of what a seed reproduces.
        var isBig = Happens(Odds.OfBigHit(attacker, target));
        var light = Odds.LightRate(attacker, target);
        var attack = attacker.Stats.max_attack * Between(EquipmentData.MinStatusMultiplier, 1) * (1 + attacker.Bonus(StateFamily.Attack));
        var rate = power * Odds.PastGuard(attacker, target, song) * light * Restlessness * luck[attacker.Side];
        var hit = Hurt(target, DamagePerAttack * attack * rate * (isBig ? attacker.Knacks.BigHitRate : 1));
        (hit.is_critical, hit.is_resistance) = (isBig, light < 1);

        var lost = hit.before_hp - hit.after_hp;
        // Asked after Hurt, so a target that an Encore brought back counts as standing and sends
        // damage back.
        if (target.Stands)
            SendBack(attacker, target, lost);
        else if (target.Knacks.LastWord is { } word)
            QueueLastWord(target, word);
        return lost;
    }

    BattleEffectLog Hurt(Actor target, double damage, Actor.State? sting = null)
    {
        var effect = log.Add(BattleActionEffectType.damage, target, sting);
        // Even a blow worth less than 1 takes 1 HP.
        effect.damage = Math.Max(1, (long)damage);
        effect.after_hp = target.Hp = Math.Max(0, target.Hp - effect.damage);
        if (target.Hp == 0 && target.Find(StateFamily.Encore) is { } encore)
            ComeBack(target, encore);
        else if (target.Hp == 0)
            effect.dead_unit_uuid = target.Uuid;
        return effect;
    }

    void ComeBack(Actor actor, Actor.State encore)
    {
        log.Wait(LogWriter.Absence);
        // At least 1 HP, so that the actor surely stands again. The state is then dropped, or the
        // next fall would trigger it once more.
        Heal(actor, Math.Max(1, actor.Stats.max_hp * actor.Knacks.Encore), BattleActionEffectType.revival);
        Drop(actor, encore, BattleActionEffectType.detach_state);
    }

    /// <summary>What is sent back never takes the last HP.</summary>
    void SendBack(Actor attacker, Actor target, long lost)
    {
        // With 50 HP left and 60 to send back, 49 are taken. An attacker with 1 HP, or with 0
        // while its last word sounds, loses nothing.
        var damage = Math.Min(attacker.Hp - 1, (long)(lost * target.Knacks.Comeback));
        if (damage <= 0)
            return;
        var effect = log.Add(BattleActionEffectType.damage_reflect, target);
        (effect.damage, effect.before_hp) = (damage, attacker.Hp);
        effect.after_hp = attacker.Hp -= damage;
    }

    void QueueLastWord(Actor actor, Song word)
    {
        lastWords.Enqueue((actor, word));
        log.Add(BattleActionEffectType.queue_dead_unit_skill, actor);
    }

    /// <summary>Comes after all hits of a beat: the playback shows it late, and would otherwise undo what was sent back.</summary>
    void Drain(Actor actor, long dealt)
    {
        // Keeps a fallen singer from healing itself back onto the stage with its last word.
        if (actor.Stands)
            Heal(actor, dealt * actor.Knacks.Drain, BattleActionEffectType.absorb_hp);
    }

    void Heal(Actor actor, double amount, BattleActionEffectType type = BattleActionEffectType.recover_hp)
    {
        // Never heals above full HP, and logs nothing when there is nothing to give.
        var given = Math.Min(actor.Stats.max_hp - actor.Hp, (long)amount);
        if (given <= 0)
            return;
        var effect = log.Add(type, actor);
        effect.recovery_point = given;
        effect.after_hp = actor.Hp += given;
    }

    void GiveBreath(Actor actor, int amount)
    {
        var given = Math.Min(actor.Stats.max_sp - actor.Sp, amount);
        if (given <= 0)
            return;
        var effect = log.Add(BattleActionEffectType.recover_sp, actor);
        effect.recovery_point = given;
        effect.after_sp = actor.Sp += given;
    }
}
