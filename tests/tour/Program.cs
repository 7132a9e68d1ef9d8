using Korvane.Tour;

if (TourOptions.Parse(args) is not { DrawsLayouts: true } options)
{
    Console.Error.WriteLine(TourOptions.Usage);
    return 2;
}
return LayoutPictures.Draw(options.Names, options.Languages, options.Folder) ? 0 : 1;
