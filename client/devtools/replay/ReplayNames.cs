namespace Pellox.Development;

/// <summary>How a recording names a button. The cells of a list share a name, so all but the first are counted: "Card#2".</summary>
static class ReplayNames
{
    /// <summary>Stands in a recording like a button of the top view, on no layer.</summary>
    public const string BackKey = "<BackKey>";

    public static string Of(CommonPushButton button, Layer layer) =>
        Name(button.Node.Name, ButtonsOf(layer).Where(other => other.Node.Name == button.Node.Name).ToList().IndexOf(button));

    public static CommonPushButton? Find(string objectName, Layer layer) => ButtonsOf(layer).GroupBy(button => button.Node.Name)
        .SelectMany(alike => alike.Where((_, index) => Name(alike.Key, index) == objectName)).FirstOrDefault();

    static string Name(string name, int index) => index > 0 ? $"{name}#{index + 1}" : name;

    static List<CommonPushButton> ButtonsOf(Layer layer) => layer.Node.GetAllBelow<CommonPushButton>();
}
