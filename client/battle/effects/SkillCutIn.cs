namespace Korvane.Town.Battle;

/// <summary>The cut-in of a performer who has no moving figure.</summary>
public sealed class SkillCutIn : TimedEffect
{
    public AvatarLargeMask avatarLarge = null!;
    public LightTint lightTint = null!;

    public void Play(int subUnitId, UnitElementType light)
    {
        Begin();
        avatarLarge.Setup(subUnitId);
        lightTint.Show(light);
        SeType.SkillCutIn.Stack();
    }
}
