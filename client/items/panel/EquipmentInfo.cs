namespace Korvane.Common.Equipment;

/// <summary>The head of a panel: picture, name, level and score.</summary>
public sealed class EquipmentInfo : Component
{
    public CommonEquipmentThumbnail? thumbnail;
    public Text? nameText;
    public Text? gradeText;
    public Node? bonusIcon;
    public Text levelText = null!;
    public Text scoreValue = null!;

    /// <summary>Mark and score follow the polish that the status is reckoned for.</summary>
    public void Setup(BasicStatus.Parameter status)
    {
        var piece = status.Model;
        thumbnail?.Set(piece, status.CalcStatus ? status.CalcGrowLevel : piece.grow_level);
        nameText?.Set(piece.EquipmentData?.Name);
        gradeText?.Set(piece.GradeType.ToName());
        bonusIcon?.SetActive(piece.HasStar);
        levelText.Value = LocalizationText.Format(piece.HasMaxLevel ? "props.level.of" : "units.level", piece.Level, piece.MaxLevel);
        scoreValue.Set(EquipmentScoreCalculator.Calculate(piece, status.GetMaxStatus(), piece.IsCalcAdditionalStatusFromMaster));
    }
}

public sealed class EquipmentNameBanner : Component
{
    public Text nameText = null!;
    public Node bonusIcon = null!;

    /// <summary>Shown for a piece in one of the three further slots.</summary>
    public Node? explainTextObject;

    public void Setup(EquipmentEquipment piece)
    {
        nameText.Set(piece.EquipmentData?.Name);
        bonusIcon.SetActive(piece.HasStar);
        explainTextObject?.SetActive(piece.equipped_index >= EquipmentConstants.StartSubEquipmentIndex);
    }
}

public sealed class GrowLevel : Component
{
    public Text valueText = null!;

    public void Setup(int growLevel) => valueText.Set(growLevel);
}
