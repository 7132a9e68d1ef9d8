namespace Korvane.Engine;

/// <summary>
/// Japanese has no blanks to break at, so all ways to break a text are weighed against each other. The costs are in lines: a phrase that
/// is torn apart is worse than one further line, unless there is no room for one.
/// </summary>
sealed partial class Paragraph
{
    const float TornWord = 100, TornPhrase = 1.5f, TornStem = 1.9f, TornTitle = 1.6f, AfterPhrase = .2f, AfterClause = .05f;
    const float UnevenLine = .5f, UnevenCentred = 1.5f, LoneEnd = .6f, ShortEnd = .35f;

    // Entry n is the cheapest way to break the first n letters, and where its last line begins.
    static readonly List<(float Cost, int From)> Ways = [];
    static readonly List<int> Ends = [];

    void AddPhrases(int start, int end, float room, bool isTight, LineRules rules)
    {
        Ways.Clear();
        Ways.Add((0, start));
        for (var next = start + 1; next <= end; next++)
            Ways.Add(BestLine(start, next, end, room, isTight ? 20 : 1, rules.IsBalanced));

        Ends.Clear();
        for (var last = end; last > start; last = Ways[last - start].From)
            Ends.Add(last);
        for (var i = Ends.Count - 1; i >= 0; i--)
        {
            AddLine(start, Ends[i], rules.Leading);
            start = Ends[i];
        }
    }

    (float Cost, int From) BestLine(int start, int next, int end, float room, float lineCost, bool isBalanced)
    {
        var best = (Cost: float.PositiveInfinity, From: next - 1);
        var (fixedCost, width) = (lineCost + (next < end ? CostOfBreak(next) : 0), 0f);
        for (var from = next - 1; from >= start; from--)
        {
            if (width > 0 || !glyphs[from].IsBlank)
                width += glyphs[from].Advance;
            if (width > room && from < next - 1)
                break;
            var spare = Math.Max(0, 1 - width / room);
            var shape = isBalanced ? UnevenCentred * spare * spare
                : next < end ? UnevenLine * spare * spare
                : from > start ? LoneEnd * Math.Max(0, 1 - width / room / ShortEnd)
                : 0;
            var cost = Ways[from - start].Cost + fixedCost + shape;
            if (cost < best.Cost)
                best = (cost, from);
        }
        return best;
    }

    float CostOfBreak(int place)
    {
        var (index, mayBreak) = (glyphs[place].Index, glyphs[place].MayBeginLine);
        if (!mayBreak)
            return TornWord;
        if (Text[index] is '［')
            return AfterClause;
        var tornName = LineBreaks.IsInName(Text, index) ? TornPhrase : LineBreaks.IsInBrackets(Text, index) ? TornTitle : 0;
        return tornName + Text[index - 1] switch
        {
            '。' or '！' or '？' => 0,
            '、' or '　' => AfterClause,
            ' ' => AfterPhrase,
            var before => Phrases.BeginsAt(Text, index) ? AfterPhrase
                : LineBreaks.MayBeTwoWords(before, Text[index]) ? TornPhrase
                : TornStem,
        };
    }
}
