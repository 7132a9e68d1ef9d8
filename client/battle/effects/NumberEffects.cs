/*
 * Pooled effects that share one path: Begin puts the effect at the canvas point, then NumberEffect
 * writes the text and shifts it toward the middle, to the right when isLeft is set.
 */
namespace Korvane.Town.Battle;

// isLeft: the effect is on the player's side.

public sealed class DamageEffect : ActionEffectBase
{
    public NumberEffect numberEffect = null!;

    /// <summary>The mark of the blow, drawn as it lands on the left.</summary>
    public Node? damageEffectRT;

    public void Play(Vector2 position, long damage, bool isLeft, bool isCritical)
    {
        Begin(position);
        numberEffect.Play(damage, isLeft, isCritical);
        damageEffectRT?.Rect.Rotation = isLeft ? 0 : 180;
        SeType.Damage.Stack();
    }
}

public sealed class MissEffect : ActionEffectBase
{
    public NumberEffect numberEffect = null!;

    public void Play(Vector2 position, bool isLeft)
    {
        Begin(position);
        // MissValue makes NumberEffect write the text for a miss instead of a formatted number.
        numberEffect.Play(NumberEffect.MissValue, isLeft, isCritical: false);
    }
}

public sealed class RecoveryEffect : ActionEffectBase
{
    public NumberEffect numberEffect = null!;

    /// <summary>
    /// Here isHp chooses only the sound; the look comes from the pool that supplied the effect.
    /// </summary>
    public void Play(Vector2 position, long recoveryPoint, bool isLeft, bool isCritical, bool isHp)
    {
        Begin(position);
        numberEffect.Play(recoveryPoint, isLeft, isCritical);
        (isHp ? SeType.HpRecovery : SeType.SpRecovery).Stack();
    }
}
