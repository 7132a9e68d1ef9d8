/*
 * Shows or hides a row of parameters and matches its padding to how many are shown.
 */
namespace Pellox.Common;

/// <summary>Parameters side by side.</summary>
public sealed class CommonTitleParameterRow : Component
{
    [Below] public List<CommonParameter> titleParameters = [];

    /// <summary>Keeps a lone parameter to its half of the row.</summary>
    public Node? padding;

    public IReadOnlyList<CommonParameter> TitleParameters => titleParameters;
    /// <summary>
    /// Counts each parameter's own flag, whatever the row's is. CommonTitleParameterSet relies on
    /// this: it fills the places while the row is still hidden, then shows the rows with a count
    /// above 0.
    /// </summary>
    public int ShownCount => titleParameters.Count(static parameter => parameter.Node.ActiveSelf);

    public void Show()
    {
        Node.SetActive(true);
        UpdatePaddingActive();
    }

    public void HideAll()
    {
        titleParameters.ForEach(static parameter => parameter.Hide());
        Node.SetActive(false);
    }

    public void UpdatePaddingActive() => padding?.SetActive(ShownCount == 1);
}
