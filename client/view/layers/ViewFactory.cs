namespace Pellox.Views;

/// <summary>Makes the kind of view that the <see cref="Index"/> names, or a notice if there is no scene to show.</summary>
public sealed class ViewFactory : IViewFactory
{
    public IView Create(string name)
    {
        if (!Index.Entries.TryGetValue(name, out var entry))
        {
            if (name.Length == 0)
                return new View(name);
            Log.Error($"There is no view {name}.");
            return new PopupView(name).ShowingNotice(ViewFailure.LoadFailed);
        }

        View view = entry.Type switch
        {
            ViewType.Resident => new ResidentView(name),
            ViewType.Popup => new PopupView(name),
            _ => new View(name),
        };
        var loader = ComponentLocator.Get<Screen>().LayerLoader;
        if (view.LayerNames.FirstOrDefault(layer => !loader.Exists(layer)) is not { } missing)
            return view;
        Log.Error($"The view {name} cannot open: there is no scene {missing}.");
        return (view.IsResident ? view : new PopupView(name)).ShowingNotice(ViewFailure.LoadFailed);
    }
}
