/*
 * Writes a live page for either of the director's two view lists. Both properties go through Of,
 * which is given the way to choose the list. The director is looked up again in each frame, and
 * without one the page is empty.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>The views with what their bags hold, the topmost first.</summary>
public static class ViewInfo
{
    public static PageInfo Views => Of("ViewInfo.Views", director => director.Views);
    public static PageInfo AllViews => Of("ViewInfo.AllViews", director => director.AllViews);

    static PageInfo Of(string name, Func<ViewDirector, IReadOnlyList<IView>> choose) =>
        PageInfo.Live(name, text => Write(text, ComponentLocator.GetOrNull<ViewDirector>() is { } director ? choose(director) : []));

    static void Write(StringBuilder text, IReadOnlyList<IView> views)
    {
        // The index is taken before the reversal, so it is the view's position in the list: three
        // views print as 2, 1, 0.
        foreach (var (index, view) in views.Index().Reverse())
        {
            text.AppendLine($"<----- [ {index} ]----->").AppendLine($"{view.Name} [{view.State}]");
            text.AppendLine($"Properties : {(view.Properties.Count > 0 ? view.Properties.GetType().FullName : "Empty")}");
            foreach (var (key, value) in view.Properties)
                text.AppendLine($"Key : {key}, Value({value?.GetType().Name ?? "null"}) : {value}");
        }
    }
}
