/*
 * Listen must hear all parts before Check judges them. For a lead it keeps the strongest band
 * powers found at each moment, and it mixes the other parts into one clip; Check then compares the
 * two.
 */
namespace Korvane.Studio;

/// <summary>Does the tune come through? Five times a second, the bands that carry it are held against everybody else there.</summary>
sealed class TuneMasking(int frames)
{
    const int Every = Rate / 5;
    const double MostCovered = .15;

    readonly double[]?[] tune = new double[frames / Every][];
    readonly Clip others = new(frames);

    public void Listen(Clip part, bool isLead)
    {
        if (!isLead)
        {
            others.Add(part);
            return;
        }
        for (var moment = 0; moment < tune.Length; moment++)
        {
            var bands = Fourier.Thirds(part, moment * Every);
            if (bands.Sum() > (tune[moment]?.Sum() ?? 1e-5))
                tune[moment] = bands;
        }
    }

    public void Check()
    {
        // Moments where no lead rose above 1e-5 stay null and are left out. If none remain, the 1
        // makes the average 100%, so a missing tune fails too.
        var covered = tune.Index().Where(moment => moment.Item is not null)
            .Select(moment => IsCovered(moment.Item!, Fourier.Thirds(others, moment.Index * Every)) ? 1 : 0).DefaultIfEmpty(1).Average();
        Rules.Require(covered <= MostCovered, $"The tune is covered {covered:P0} of the time.");
    }

    static bool IsCovered(double[] tune, double[] others)
    {
        // With a strongest band of 1, bands up to .06 are ignored. The rest are summed, so a
        // surplus in one can outweigh a deficit in another.
        var weakestCarrier = tune.Max() * .06;
        return tune.Zip(others, (own, foreign) => own > weakestCarrier ? own - foreign : 0).Sum() < 0;
    }
}
