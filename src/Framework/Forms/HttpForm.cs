using System;
using System.Collections;
using System.Collections.Generic;
using java.lang;
using R.Library;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.system.form;

/// <summary>Lies over the other forms while a thread of its own talks with a server. Then it leaves, and tells how that went.</summary>
public class HttpForm : ZvFormBase
{
	public const int FORMID_HTTP = 909;

	private static readonly string[] TEXTS = ["Transmission", "Transmission.", "Transmission..", "Transmission..."];

	private HttpMethod connectMethod_;
	private HttpMethod resultMethod_;
	private ResultData resultData_;

	/// <summary>The thread sets it last, so what it left can be read once it is set.</summary>
	private volatile States threadState_;

	/// <param name="connectMethod">What the thread does; may be null.</param>
	/// <param name="resultMethod">Hears of the end on the main thread; may be null.</param>
	public HttpForm(HttpMethod connectMethod, HttpMethod resultMethod)
		: base(FORMID_HTTP, FormStyles.Dialog) =>
		(connectMethod_, resultMethod_) = (connectMethod, resultMethod);

	public delegate void HttpMethod(HttpForm form, ResultData data);

	private enum States
	{
		None,
		Running,
		Success,
		Failure,
	}

	/// <summary>Is the player told of a failure, and not <see cref="SetResultMethod"/>'s?</summary>
	public bool ProcessError { get; set; } = true;

	/// <summary>Draws what tells the player to wait.</summary>
	public static void DrawConnect(Graphics g)
	{
		const int STEP_FRAMES = 4;
		ZvGameView view = ZvGameView.GetInstance();
		(int x, int y) = (view.GetGameWidth() / 2, view.GetGameHeight() / 2);
		g.PushOrigin(0, 0, false);
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		Zorvalib.DrawConnectingAnim(g, x, y, true);
		g.PopMatrix();
		g.PushFont(10);
		g.SetColor(Graphics.WHITE);
		string text = TEXTS[IApplication.TotalFrames / STEP_FRAMES % TEXTS.Length];
		g.DrawString(text, x - g.StringWidth(TEXTS[0]) / 2 - 7, y - 42);
		g.PopFont();
		g.PopOrigin();
	}

	public void SetConnectMethod(HttpMethod method) => connectMethod_ = method;

	public void SetResultMethod(HttpMethod method) => resultMethod_ = method;

	public override bool Init()
	{
		base.Init();
		resultData_ = new ResultData();
		threadState_ = States.Running;
		new JThread(Run).Start();
		return true;
	}

	public override bool Update()
	{
		base.Update();
		States state = threadState_;
		if (state is not (States.Success or States.Failure))
			return true;
		threadState_ = States.None;
		Pop();
		if (state == States.Failure && ProcessError)
			Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", resultData_.Error);
		else
			resultMethod_?.Invoke(this, resultData_);
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (threadState_ != States.None)
			DrawConnect(g);
	}

	public override string ToString() => nameof(HttpForm);

	/// <summary>What the thread does.</summary>
	private void Run()
	{
		try
		{
			connectMethod_?.Invoke(this, resultData_);
			resultData_.Succeed = true;
			threadState_ = States.Success;
		}
		catch (Exception e)
		{
			Log.Error(nameof(HttpForm), e);
			// The connection explains its own errors to players.
			string error = Http.PopErrorText();
			resultData_.Error = error != "" ? error : e.Message;
			resultData_.Exception = e;
			threadState_ = States.Failure;
		}
	}

	/// <summary>How it went, and whatever the two methods have to tell one another.</summary>
	public sealed class ResultData : IEnumerable<KeyValuePair<string, object>>
	{
		private readonly Dictionary<string, object> data_ = [];

		public bool Succeed { get; set; }

		/// <summary>Tells the player what went wrong.</summary>
		public string Error { get; set; }
		public Exception Exception { get; set; }

		public void Add(string key, object value) => data_[key] = value;

		/// <summary>Null for what isn't there.</summary>
		public object Get(string key) => data_.GetValueOrDefault(key);

		public bool HasKey(string key) => data_.ContainsKey(key);

		public IEnumerator<KeyValuePair<string, object>> GetEnumerator() => data_.GetEnumerator();

		IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
	}
}
