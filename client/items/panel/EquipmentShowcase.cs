namespace Korvane.Common.Equipment;

/// <summary>A piece in the limelight, with its name and story. Its states are named after the grade and the sheen.</summary>
public sealed class EquipmentShowcase : Component
{
    public UITextureLoader picture = null!;
    public Text letterText = null!;
    public Text storyText = null!;
    public Text growLevelText = null!;
    public EquipmentNameBanner nameBanner = null!;
    public EquipmentInfo facts = null!;
    public Particles sparks = null!;
    public Tween bounce = null!;

    public void Setup(EquipmentEquipment piece)
    {
        if (piece.EquipmentData is not { } row)
            return;
        picture.Show(PathType.EquipmentThumbnail, row.ThumbnailId);
        letterText.Set($"{piece.GradeType}"[..1].ToUpperInvariant());
        storyText.Set(row.Text);
        growLevelText.SetOrHide(piece.IsEnhanced ? piece.grow_level : null);
        nameBanner.Setup(piece);
        facts.Setup(new(piece));
        Node.SetStateOf(piece.GradeType);
        Node.SetState("silver", piece.GradeType >= EquipmentGradeType.a_grade);
        Node.SetState("gold", piece.GradeType >= EquipmentGradeType.r_grade);
        Node.SetState("ace", piece.IsAceAura);
        Node.SetState("legend", piece.IsLegendAura);
    }

    /// <summary>For work that has just been done on it.</summary>
    public void Celebrate()
    {
        sparks.Play();
        bounce.PlayAnimation();
    }
}
