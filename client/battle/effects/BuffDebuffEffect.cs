/*
 * Shows a change of state at a canvas point, with a sound for buffs and debuffs only.
 */
namespace Korvane.Town.Battle;

/// <summary>A state takes hold, or is blown away.</summary>
public sealed class BuffDebuffEffect : ActionEffectBase
{
    public Type type;

    public enum Type { Buff, Debuff, Clear }

    public void Play(Vector2 position, float scale)
    {
        // Must precede Begin, which multiplies the offset by this scale.
        Node.Rect.Scale = new(scale);
        Begin(position);
        if (type != Type.Clear)
            (type == Type.Buff ? SeType.BuffSkill : SeType.DebuffSkill).Stack();
    }
}
