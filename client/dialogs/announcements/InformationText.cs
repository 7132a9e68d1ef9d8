namespace Korvane.Common.Information;

/// <summary>A paragraph, with the mark of the list that it stands in.</summary>
public sealed class InformationText : Component
{
    public Text text = null!;
    public Text markerText = null!;

    public void Set(string richText, MarkerType marker)
    {
        text.Value = richText;
        markerText.SetOrHide(marker switch { MarkerType.Rhombus => "◇", MarkerType.Dot => "・", MarkerType.Asterisk => "※", _ => null });
    }
}
