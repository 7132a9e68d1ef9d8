using System.Text;

namespace Pellox.Development;

/// <summary>The layers that the view registry names and no scene provides. Their views open as a notice.</summary>
public sealed class MissingScenesPage : IDevPage
{
    const int MostNames = 36;

    public string Title => "Layers without a scene";

    public void Write(StringBuilder text)
    {
        var layers = Index.Entries.Values.SelectMany(entry => entry.LayerNames ?? []).Distinct().Order().ToList();
        var missing = layers.FindAll(layer => !SceneContent.Exists(layer));
        text.AppendLine($"{missing.Count} of {layers.Count}{(Indexer.IsReady ? "" : ", but the catalogue is not loaded")}");
        text.AppendJoin(", ", missing.Take(MostNames)).Append(missing.Count > MostNames ? ", …" : "");
    }
}
