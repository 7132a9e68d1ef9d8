namespace Pellox.Town.Home;

/// <summary>Shows the quay as it looks at this hour of the server's day, and makes way for a scheduled movie.</summary>
public sealed class HomeScenery : Component
{
    public Scenery scenery = null!;

    /// <summary>By rising hour; the last one lasts through the night.</summary>
    public List<Period> periods = [];

    CommonBgMovieLayer? movies;
    int shownHour;

    protected override void OnEnabled() => Show(ServerDateTime.Now.Hour);

    protected override void OnStart() => movies = ComponentLocator.GetOrNull<CommonBgMovieLayer>();

    protected override void OnUpdate()
    {
        Node.IsConcealed = movies is { IsDestroyed: false, IsShowing: true };
        if (ServerDateTime.Now.Hour is var hour && hour != shownHour)
            Show(hour);
    }

    void Show(int hour)
    {
        shownHour = hour;
        scenery.Place = (periods.FindLast(period => period.From <= hour) ?? periods[^1]).Place;
    }

    public sealed class Period
    {
        public int From { get; set; }

        [AssetFolder("Built-in/Places")]
        public PlaceArt? Place { get; set; }
    }
}
