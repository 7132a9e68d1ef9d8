/*
 * Holds back what the playback reports about blows, slip damage and cures until the animation has
 * caught up. SetAttackAction queues a blow and starts the lunge; the StartAttackEffect message
 * then makes OnStartAttackEffect move the volley to blowsInTheAir, and OnLateUpdate lands each
 * blow when its time comes. Slip damage and cures for a unit whose own blows are still pending
 * wait until IsStriking turns false for it. Disabling the screen drops everything queued and
 * redraws HP directly.
 */
namespace Korvane.Town.Battle;

// Blows and cures. A blow shows in three steps: the lunge, the prop in the air, and the number where it lands.
public abstract partial class BattleLayerBase
{
    public CommonActionEffectSpawner actionEffectSpawner = null!;
    public AttackEffect attackEffect = null!;

    /// <summary>So many struck at once are shown small, so that they can still be seen.</summary>
    public int crowd = 3;

    /// <summary>Between the blows that land on a crowd.</summary>
    public float crowdSeconds = .05f;

    /// <summary>Blows that wait for their attacker's lunge.</summary>
    readonly List<ReserveAttackEffect> reserveAttackEffectList = [];

    /// <summary>
    /// OnLateUpdate looks only at the head, so a blow with an earlier LandsAt still waits for those
    /// queued before it.
    /// </summary>
    readonly List<ReserveAttackEffect> blowsInTheAir = [];

    /// <summary>What was sent back at an attacker. Like a cure of the attacker's, it waits for the blow that caused it.</summary>
    readonly List<(Avatar Avatar, long Damage, bool IsCritical)> comebacks = [];

    /// <summary>The cures not shown yet, summed for each unit.</summary>
    readonly List<ReserveHpRecoveryEffect> reserveHpRecoveryEffectList = [];

    public void SetAttackAction(Avatar sourceAvatar, Avatar targetAvatar, long damage, bool isCritical, bool isMiss, bool isSkill)
    {
        // The frame is stamped here because OnStartAttackEffect tells volleys apart by attacker
        // and frame.
        var blow = new ReserveAttackEffect(sourceAvatar, targetAvatar, damage, isCritical, isMiss, isSkill, Time.Frame);
        // An attacker without a thumbnail has no lunge to wait for, so its blow lands at once.
        if (ThumbnailOf(sourceAvatar) is not { } attacker)
        {
            Land(blow);
            return;
        }
        // Queued before the animation starts, so that the blow is already there when the lunge
        // reports back.
        reserveAttackEffectList.Add(blow);
        ThumbnailOf(targetAvatar)?.actionAnimation.IsAwaitingBlow = true;
        attacker.PlayAttackAnimation();
    }

    public void SetSlipDamageAction(Avatar targetAvatar, long damage, bool isCritical)
    {
        // OnLateUpdate calls this again once the unit's blows have landed, and then the damage is
        // shown.
        if (IsStriking(targetAvatar))
            comebacks.Add((targetAvatar, damage, isCritical));
        else if (ThumbnailOf(targetAvatar) is { } target)
            Hurt(target, actionEffectSpawner.SpawnSlipDamageEffect(), damage, isCritical);
    }

    /// <summary>
    /// Cures wait for OnLateUpdate even when the unit is not striking, so those that come before it
    /// merge: 100 and then a critical 50 show as one critical 150.
    /// </summary>
    public void SetHpRecoveryAction(Avatar avatar, long recoveryPoint, bool isCritical)
    {
        var cure = reserveHpRecoveryEffectList.FirstWith(static cure => cure.TargetAvatar, avatar);
        if (cure is null)
            reserveHpRecoveryEffectList.Add(cure = new(avatar));
        cure.Update(recoveryPoint, isCritical);
    }

    public void SetSpRecoveryAction(Avatar avatar, long recoveryPoint, bool isCritical)
    {
        if (ThumbnailOf(avatar) is not { } thumbnail)
            return;
        thumbnail.UpdateSp();
        actionEffectSpawner.SpawnSpRecoveryEffect().Play(thumbnail.Position, recoveryPoint, avatar.IsPlayer, isCritical, isHp: false);
    }

    // Late, so that a screen with an update of its own need not think of it.
    protected override void OnLateUpdate()
    {
        // Blows land first, since a landing can free the comebacks and cures below in the same
        // update.
        while (blowsInTheAir is [var blow, ..] && blow.LandsAt <= Time.Scaled)
        {
            blowsInTheAir.RemoveAt(0);
            Land(blow);
        }
        // The head holds up those behind it, which keeps the order in which they came. It is shown
        // at once when called again, not queued anew, because its unit is no longer striking.
        while (comebacks is [var (avatar, damage, isCritical), ..] && !IsStriking(avatar))
        {
            comebacks.RemoveAt(0);
            SetSlipDamageAction(avatar, damage, isCritical);
        }
        while (reserveHpRecoveryEffectList is [var cure, ..] && !IsStriking(cure.TargetAvatar))
        {
            reserveHpRecoveryEffectList.RemoveAt(0);
            Show(cure);
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        DropPendingActions();
        // A screen that is being destroyed only clears its lists and leaves the thumbnails alone.
        if (IsDestroyed)
            return;
        // No damage stays unshown, and nobody is left halfway through an entrance.
        foreach (var thumbnail in Thumbnails)
            thumbnail.UpdateHp(isChangeAlive: true);
    }

    void DropPendingActions()
    {
        reserveAttackEffectList.Clear();
        blowsInTheAir.Clear();
        comebacks.Clear();
        reserveHpRecoveryEffectList.Clear();
        // Makes a skill movie that is still downloading count as late.
        latestSkillMovie++;
    }

    /// <summary>
    /// True from SetAttackAction until the last of the unit's own blows has landed, as both lists
    /// are searched.
    /// </summary>
    bool IsStriking(Avatar avatar) => IsPending(static blow => blow.SourceAvatar, avatar);

    /// <summary>
    /// The selector decides whether the avatar is looked for as attacker or as target.
    /// </summary>
    bool IsPending(Func<ReserveAttackEffect, Avatar> party, Avatar avatar) =>
        (reserveAttackEffectList.FirstWith(party, avatar) ?? blowsInTheAir.FirstWith(party, avatar)) is not null;

    /// <summary>Lets go all that the attacker dealt in one frame: a song strikes everybody at once.</summary>
    void OnStartAttackEffect(string id)
    {
        if (reserveAttackEffectList.FirstWith(static blow => blow.SourceAvatar.Uuid, id) is not { } first)
            return;
        // Blows by the same attacker from another frame stay queued for a later message.
        var volley = (first.SourceAvatar, first.Frame);
        var (hits, delay, isCalledOut) = (0, 0f, false);
        foreach (var blow in reserveAttackEffectList)
            hits += !blow.IsMiss && (blow.SourceAvatar, blow.Frame) == volley ? 1 : 0;
        // Only hits count: with crowd at 3, three hits and a miss make a crowd, while two hits and
        // two misses do not.
        var isCrowd = hits >= crowd;
        while (reserveAttackEffectList.FirstWith(static blow => (blow.SourceAvatar, blow.Frame), volley) is { } blow)
        {
            // Records compare by value, but the blow found is the first of its volley, so the
            // first equal entry is the blow itself. Removing it before anything else also lets the
            // loop end.
            reserveAttackEffectList.Remove(blow);
            // A miss, or a blow with either party off the boards, skips the prop and does not add
            // to the delay.
            if (blow.IsMiss || ThumbnailOf(blow.SourceAvatar) is not { } attacker || ThumbnailOf(blow.TargetAvatar) is not { } target)
            {
                Land(blow);
                continue;
            }
            var source = blow.SourceAvatar;
            // Duration is read after Play. In a crowd with crowdSeconds at .05, hits land at
            // Duration plus 0, .05 and .1; otherwise the delay stays 0 and they differ only by
            // their durations.
            attackEffect.Play(
                source.WeaponType, source.ElementType, blow.IsCritical, blow.IsSkill, attacker.Position, target.Position, isCrowd);
            (blow.LandsAt, blow.IsInCrowd) = (Time.Scaled + attackEffect.Duration + delay, isCrowd);
            // One Big Hit speaks for them all.
            blow.IsCalledOut = blow.IsCritical && !(isCrowd && isCalledOut);
            (delay, isCalledOut) = (delay + (isCrowd ? crowdSeconds : 0), isCalledOut || blow.IsCritical);
            blowsInTheAir.Add(blow);
        }
    }

    void Land(ReserveAttackEffect blow)
    {
        if (ThumbnailOf(blow.TargetAvatar) is not { } target)
            return;
        // The blow has already left its list, so only other blows on the same target keep it
        // waiting.
        target.actionAnimation.IsAwaitingBlow = IsPending(static other => other.TargetAvatar, blow.TargetAvatar);
        if (blow.IsMiss)
        {
            target.UpdateHp();
            target.PlayAvoidAnimation();
            var miss = actionEffectSpawner.SpawnMissEffect();
            miss.Play(target.PlaceFor(miss), blow.TargetAvatar.IsPlayer);
            return;
        }
        // A critical that is not called out gets the plain effect, though Hurt still passes on
        // that it was critical.
        var effect = blow.IsCalledOut ? actionEffectSpawner.SpawnCriticalDamageEffect() : actionEffectSpawner.SpawnDamageEffect();
        effect.Node.SetState("crowded", blow.IsInCrowd);
        Hurt(target, effect, blow.Damage, blow.IsCritical);
    }

    /// <summary>
    /// The damage is only the number shown; UpdateHp takes no amount, because the avatar was
    /// changed before the call.
    /// </summary>
    static void Hurt(BattleAvatarThumbnail target, DamageEffect effect, long damage, bool isCritical)
    {
        target.UpdateHp();
        // A unit that is gone plays no damage animation, but its number still appears.
        if (!target.IsGone)
            target.PlayDamageAnimation();
        effect.Play(target.PlaceFor(effect), damage, target.Avatar.IsPlayer, isCritical);
    }

    void Show(ReserveHpRecoveryEffect cure)
    {
        if (ThumbnailOf(cure.TargetAvatar) is not { } thumbnail)
            return;
        // The unit's standing changes only if it is alive now, so a cure shown late does not raise
        // one that has fallen since.
        thumbnail.UpdateHp(isChangeAlive: cure.TargetAvatar.IsAlive, isAnimation: true);
        var effect = actionEffectSpawner.SpawnHpRecoveryEffect();
        effect.Play(thumbnail.PlaceFor(effect), cure.RecoveryPoint, cure.TargetAvatar.IsPlayer, cure.IsCritical, isHp: true);
    }

    sealed record ReserveAttackEffect(
        Avatar SourceAvatar, Avatar TargetAvatar, long Damage, bool IsCritical, bool IsMiss, bool IsSkill, long Frame)
    {
        /// <summary>
        /// In scaled seconds, compared with Time.Scaled; unset for blows that land without a prop.
        /// </summary>
        public double LandsAt { get; set; }
        public bool IsInCrowd { get; set; }

        /// <summary>Shown as a Big Hit in words.</summary>
        public bool IsCalledOut { get; set; } = IsCritical;
    }

    sealed class ReserveHpRecoveryEffect(Avatar targetAvatar)
    {
        public Avatar TargetAvatar => targetAvatar;
        public long RecoveryPoint { get; private set; }
        public bool IsCritical { get; private set; }

        /// <summary>
        /// Points add up, and one critical cure makes the whole sum critical.
        /// </summary>
        public void Update(long recoveryPoint, bool isCritical) =>
            (RecoveryPoint, IsCritical) = (RecoveryPoint + recoveryPoint, IsCritical || isCritical);
    }
}
