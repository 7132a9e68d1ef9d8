/*
 * Builds a self-contained HTML page from the recorded samples. CreateHtmlText writes the header
 * and one array per sample into the page's script, which draws the lines on a canvas when loaded
 * and again after each legend click. The script knows columns by position alone, so Header and
 * ToHtmlLine must keep the same order and count.
 */
using System.Globalization;
using System.Net;
using System.Text.Json;
using Record = Pellox.Development.PerformanceMeasurementGraph.Record;

namespace Pellox.Development;

/// <summary>The samples as a page that fetches nothing. A click on the legend hides a line, and the others take its room.</summary>
public static class PerformancePage
{
    static readonly string[] Header =
    [
        "TimeStamp", "FPS", "MonoUsedSize(MB)", "MonoHeapSize(MB)", "GcCount", "AllocatedMemoryForGraphicsDriver(MB)",
        "TotalAllocatedMemory(MB)", "TotalReservedMemory(MB)", "TotalUnusedReservedMemory(MB)", "Battery(%)",
    ];

    public static string CreateHtmlText(IReadOnlyList<Record> records)
    {
        // Average throws on an empty list, so pass at least one record.
        var title = $"PerformanceMeasurementGraph Interval 1Sec ModelName({Device.Current.Model}) OS({Device.Current.OperatingSystem}) "
            + string.Create(CultureInfo.InvariantCulture, $"Average-FPS({records.Average(r => r.Fps):F2}) SampleCount({records.Count})");
        // With two dollar signs, double braces insert C# values and single ones belong to the
        // script. The highest visible value, at least 1, sets the scale: it lands at y 20 and zero
        // at y 740, so hiding the largest line stretches the rest. Time labels are thinned out:
        // 100 rows give a step of 9 and 12 labels, set alternately at two heights so that
        // neighbours don't overlap.
        return $$"""
            <!doctype html>
            <meta charset="utf-8">
            <body style="font: 14px sans-serif">
            <h3>{{WebUtility.HtmlEncode(title)}}</h3>
            <p id="legend"></p>
            <canvas id="chart_div" width="1800" height="800"></canvas>
            <script>
            const [header, ...rows] = [
            {{JsonSerializer.Serialize(Header)}},
            {{string.Join(",\n", records.Select(ToHtmlLine))}}
            ];
            const lines = header.slice(1).map((name, i) => ({ name, column: i + 1, color: `hsl(${i * 40} 70% 40%)`, shown: true }));
            const pen = document.getElementById('chart_div').getContext('2d');
            function draw() {
              const shown = lines.filter(line => line.shown);
              const top = rows.reduce((most, row) => Math.max(most, ...shown.map(line => row[line.column])), 1);
              const x = i => 70 + i * 1500 / Math.max(1, rows.length - 1), y = value => 740 - value * 720 / top;
              pen.clearRect(0, 0, 1800, 800);
              for (let step = 0; step <= 10; step++) pen.fillText((top * step / 10).toFixed(1), 10, y(top * step / 10));
              const every = Math.ceil(rows.length / 12);
              rows.forEach((row, i) => i % every || pen.fillText(row[0], x(i), i / every % 2 ? 785 : 765));
              for (const line of shown) {
                pen.beginPath();
                rows.forEach((row, i) => pen.lineTo(x(i), y(row[line.column])));
                pen.strokeStyle = line.color;
                pen.stroke();
              }
            }
            for (const line of lines) {
              const entry = document.getElementById('legend').appendChild(document.createElement('button'));
              entry.textContent = line.name;
              entry.style.color = line.color;
              entry.onclick = () => { line.shown = !line.shown; entry.style.color = line.shown ? line.color : 'gray'; draw(); };
            }
            draw();
            </script>
            """;
    }

    /// <summary>
    /// The invariant culture matters because a decimal comma would split 59,9 into two array
    /// elements and shift the columns after it. The time stamp contains a view name, so it is
    /// serialized to get its quotes and escapes.
    /// </summary>
    static string ToHtmlLine(Record r) => string.Create(CultureInfo.InvariantCulture,
        $"[{JsonSerializer.Serialize(r.TimeStamp)}, {r.Fps:F1}, {r.MonoUsedSize:F2}, {r.MonoHeapSize:F2}, {r.GcCount}, "
        + $"{r.AllocatedMemoryForGraphicsDriver:F2}, {r.TotalAllocatedMemory:F2}, {r.TotalReservedMemory:F2}, "
        + $"{r.TotalUnusedReservedMemory:F2}, {r.Battery:F2}]");
}
