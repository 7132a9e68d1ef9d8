using SkiaSharp;

namespace Korvane.Town.Breed;

/// <summary>A passive skill's row, as high as its description needs, with what may become of it and whom it comes from.</summary>
public sealed class BreedPassiveSkillDetailCell : Component
{
    public MemberSkillCell skillCell = null!;
    public BreedSkillChangeMark changeMark = null!;
    public AvatarThumbnailMinimum source = null!;
    public SKColor normalColor;
    public SKColor upgradeColor;
    public float defaultTextHeight = 80;
    public int variableLine = 2;
    public float lineHeightDiff = 23;

    public void Setup(PassiveSkillData skill, SkillChangeType mark, int subUnitId)
    {
        skillCell.Setup(new(skill));
        skillCell.SetSkillNameColor(mark == SkillChangeType.Upgrade ? upgradeColor : normalColor);
        changeMark.Setup(mark);
        source.Node.SetActive(subUnitId != 0);
        source.Setup(new(subUnitId, IsBonusActiveEffect: false));
        Node.Rect.Height = defaultTextHeight
            + VariableScrollUtils.GetPreCalcTextHeightDiff(skill.Text, variableLine, lineHeightDiff, skillCell.descriptionText);
    }
}
