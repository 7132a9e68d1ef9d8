namespace Pellox.Views;

/// <summary>A screen that reads its view's bag through its own properties class.</summary>
public abstract class ViewLayer<T> : ViewLayer where T : Properties, new()
{
    Properties? bag;
    T? face;

    /// <summary>The view's one bag, not a copy: sibling layers see what is written here, and so does the layer after a restore.</summary>
    public new T Properties
    {
        get
        {
            if (bag != base.Properties)
                (bag, face) = (base.Properties, base.Properties.As<T>());
            if (View is not null && bag.GetType() == typeof(Properties))
                View.Properties = bag = face!;
            return face!;
        }
    }

    /// <summary>The view above has closed with this answer, which is empty if it gave none.</summary>
    protected virtual void OnLayerResumeFrom(string viewName, T properties) { }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is not T answer)
            (answer = new T()).Merge(properties);
        OnLayerResumeFrom(viewName, answer);
    }
}
