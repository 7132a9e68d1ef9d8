/*
 * Fills a toast from a request that holds an optional large row and a list of small ones. A
 * ShowParameterBoxMessage passes the values before and after to ParameterBoxHelper; Setup lays out
 * the request it is given, and OnStandby hides the box again. The small rows are pooled and used
 * anew for each request.
 */
using SkiaSharp;

namespace Pellox.Common;

/// <summary>The resident toast that lists which values have changed. It holds the state "wide" when one column is too little.</summary>
public sealed class CommonParameterBox : BaseToast<CommonParameterBox.RequestDisplayParameter>
{
    public Node goBase = null!;
    public CommonParameterBoxContent largeContent = null!;
    [Prototype] public CommonParameterBoxContent smallContent = null!;
    public float minShowDuration = 0.2f;
    public int mostInOneColumn = 6;
    public SKColor plusColor = new(145, 255, 130);
    public SKColor minusColor = new(255, 141, 162);

    public enum TextColorType { Plus, Minus }

    /// <summary>
    /// Made on first use, by which time smallContent must be assigned; a field initializer could
    /// not read it.
    /// </summary>
    ComponentPool SmallContents => field ??= new(smallContent);

    public SKColor ToColor(TextColorType type) => type == TextColorType.Plus ? plusColor : minusColor;

    /// <summary>
    /// A toast on its way out can be skipped, a shown one only once Timer has reached
    /// minShowDuration, and one in another state not at all.
    /// </summary>
    public override bool CheckSkip() => CurrentState == ToastState.Out || (CurrentState == ToastState.Show && Timer >= minShowDuration);

    protected override void OnCreated()
    {
        base.OnCreated();
        Broker.Default.Subscribe<ShowParameterBoxMessage>(change => ParameterBoxHelper.ShowParameterBox(change.Before, change.After))
            .AddTo(this);
    }

    protected override void Setup(RequestDisplayParameter item)
    {
        goBase.SetActive(true);
        // The large row does not count: with the default of 6, six small rows keep one column and
        // seven widen it.
        Node.SetState("wide", item.SmallContents.Count > mostInOneColumn);
        largeContent.Node.SetActive(item.LargeContent is not null);
        if (item.LargeContent is { } large)
            Fill(largeContent, large);
        // Must come before Get, or rows of the last request would stay beside the new ones.
        SmallContents.ReturnAll();
        foreach (var small in item.SmallContents)
            Fill(SmallContents.Get<CommonParameterBoxContent>(), small);
    }

    protected override void OnStandby() => goBase.SetActive(false);

    /// <summary>
    /// The type decides both the colour and, through the last argument, the side from which the
    /// value slides in.
    /// </summary>
    void Fill(CommonParameterBoxContent row, RequestDisplayParameter.Content content) => row.Setup(
        content.TitleText, content.Value, content.ValueLocalizationKey, ToColor(content.ValueColorType),
        content.ValueColorType == TextColorType.Plus);

    public sealed class RequestDisplayParameter(
        RequestDisplayParameter.Content? largeContent, IReadOnlyList<RequestDisplayParameter.Content> smallContents) : BaseToastParamter
    {
        public RequestDisplayParameter(IReadOnlyList<Content> smallContents) : this(null, smallContents) { }

        public Content? LargeContent => largeContent;
        public IReadOnlyList<Content> SmallContents => smallContents;

        /// <param name="Value">An int or a float.</param>
        public sealed record Content(string TitleText, object Value, string ValueLocalizationKey, TextColorType ValueColorType);
    }
}
