using SkiaSharp;

namespace Pellox.Common;

/// <summary>Parameters under a heading. They fill its rows in order; those for which it has no place are not shown.</summary>
public sealed class CommonTitleParameterSet : Component
{
    [Below] public List<CommonTitleParameterRow> parameterRows = [];
    public Text title = null!;
    public ParameterRowType parameterRowType;

    /// <summary>All places of a row, or only its first.</summary>
    public enum ParameterRowType { Auto, Single }

    public void Setup(IEnumerable<CommonParameter.Parameter> parameters)
    {
        HideAllParameters();
        foreach (var (place, parameter) in GetCommonParameters().Zip(parameters))
            place.Setup(parameter);
        foreach (var (index, row) in parameterRows.Index())
        {
            if (index == 0 || row.ShownCount > 0)
                row.Show();
        }
    }

    public void HideAllParameters() => parameterRows.ForEach(static row => row.HideAll());

    public CommonParameter[] GetCommonParameters() =>
        [.. parameterRows.SelectMany(row => row.TitleParameters.Take(parameterRowType == ParameterRowType.Single ? 1 : int.MaxValue))];

    public void SetTitleValue(string value) => title.Set(value);

    public void SetColorAllParameters(SKColor color) => Array.ForEach(GetCommonParameters(), place => place.ChangeTextColor(color));
}
