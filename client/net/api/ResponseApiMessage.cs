namespace Thandry.Services.Network;

/// <summary>Published once an answer is parsed; without a type if the server refused the request.</summary>
public sealed record ResponseApiMessage(Type? ResponseType);
