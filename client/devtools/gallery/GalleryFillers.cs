namespace Pellox.Development;

/// <summary>A cell that shows its number.</summary>
public sealed class GalleryCell : InfiniteGridCell
{
    [Below] public Text number = null!;

    public override int Index
    {
        get => base.Index;
        set => number.Set((base.Index = value) + 1);
    }
}

/// <summary>Gives the list on its object that many items.</summary>
public sealed class GalleryList : Component
{
    public InfiniteGridScroll list = null!;
    public int count = 10_000;

    /// <summary>For a list of many heights: these, over and over.</summary>
    public float[] heights = [];

    protected override void OnStart()
    {
        if (list.Settings.AsVariableScrollSize() is { } variable)
            variable.Setup(Enumerable.Range(0, count).Select(index => new Vector2(0, heights[index % heights.Length])));
        else
            list.Setup(count);
    }
}

public sealed class GalleryCarousel : CommonCarouselBase<GalleryCell>
{
    public int count = 5;

    protected override void OnStart() => Set(count);
}

/// <summary>Brings the widgets for amounts below it to life.</summary>
public sealed class GalleryAmounts : Component
{
    [Below] public CommonSlider slider = null!;
    [Below] public CommonButtonInputNumber counter = null!;
    [Below] public CommonMiniDialogSlider panel = null!;
    public Text amount = null!;
    public int most = 100;

    protected override void OnStart()
    {
        slider.Initialize(0, most, most / 2, () => amount.Set(slider.Value));
        amount.Set(slider.Value);
        counter.Setup(most);
        counter.OnClickMax.AddListener(_ => counter.Number = most);
        panel.Setup(1, most, most, 0);
    }
}
