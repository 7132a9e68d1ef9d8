namespace Korvane.Town.Battle;

/// <summary>The banner of a song, in the colour of its singer's light. It holds the state "lastWord" for one that has fallen.</summary>
public sealed class SkillNameEffect : TimedEffect
{
    public Text skillNameText = null!;
    public Text singerText = null!;
    public LightTint lightTint = null!;

    public enum SkillNameType { Normal, DeadUnitSkill }

    public void Play(string skillName, SkillNameType type, Avatar singer)
    {
        (skillNameText.Value, singerText.Value) = (skillName, singer.Name);
        lightTint.Show(singer.ElementType);
        Node.SetState("lastWord", type == SkillNameType.DeadUnitSkill);
        Begin();
    }
}
